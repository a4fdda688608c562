import {
  decodeAnswer,
  decodeCall,
  encodeCall,
  encodeError,
  HostError,
  type HostValue,
} from './codec.ts';
import { handleMessages, sendMessage } from './host-port.ts';

/** Calls a method of the host; fails when the host refuses, does not know it or answers nonsense. */
export async function invokeMethod(
  channel: string,
  method: string,
  args?: HostValue,
): Promise<unknown> {
  const answer = await sendMessage(channel, encodeCall(method, args));
  if (!answer) throw new HostError('missing', `nobody handles ${method} on ${channel}`);
  return decodeAnswer(answer);
}

/** The host has nothing to call in the module: every call is answered with an error. */
export function refuseCalls(channel: string) {
  handleMessages(channel, message => {
    const { method } = message ? decodeCall(message) : { method: '' };
    return encodeError('error', `not implemented: ${method}`);
  });
}
