import { decodeCall, encodeAnswer, encodeError, type HostValue } from './codec.ts';
import { fromBase64, toBase64 } from './host-port.ts';

export interface HostCall {
  channel: string;
  method: string;
  args: unknown;
  /** Set once the host has answered. */
  answer?: unknown;
}

/** A value, an error to refuse with, or a function that returns either from the arguments. */
export type HostAnswer = HostValue | Error | ((args: never) => HostValue | Promise<HostValue>);

/**
 * A host for tests and the preview: it speaks the real frames, answers by method name and records every call. A
 * method without an answer counts as one that nobody handles.
 */
export function simulatedHost(
  answers: Record<string, HostAnswer> = {},
  onChange: (call: HostCall) => void = () => {},
) {
  const calls: HostCall[] = [];

  async function answer(call: HostCall): Promise<Uint8Array | null> {
    const given = answers[call.method];
    if (given === undefined) return null;
    try {
      const value = typeof given === 'function' ? await given(call.args as never) : given;
      if (value instanceof Error) throw value;
      call.answer = value;
      return encodeAnswer(value as HostValue);
    } catch (error) {
      call.answer = error;
      return encodeError('refused', (error as Error).message);
    }
  }

  const port = {
    onmessage: null as ((event: { data: string }) => void) | null,
    async postMessage(text: string) {
      const frame = JSON.parse(text);
      if (frame.reply !== undefined) return;
      const call = { channel: frame.channel, ...decodeCall(fromBase64(frame.message)!) };
      calls.push(call);
      onChange(call);
      const message = toBase64(await answer(call));
      onChange(call);
      port.onmessage?.({ data: JSON.stringify({ reply: frame.id, message }) });
    },
  };
  window.corvanHost = port;
  return {
    answers,
    calls,
    port,
    /** The arguments of every call of a method. */
    sent: (method: string) => calls.filter(call => call.method === method).map(call => call.args),
  };
}
