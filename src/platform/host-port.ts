import { logLine } from './log-lines.ts';

/** The host's message port, given to the page before its scripts run. */
interface HostPort {
  postMessage(text: string): void;
  onmessage?: ((event: { data: string }) => void) | null;
}

declare global {
  interface Window {
    corvanHost?: HostPort;
    corvanInitialRoute?: string | undefined;
  }
}

type Message = Uint8Array | null;
type Handler = (message: Message) => Message | Promise<Message>;

const handlers = new Map<string, Handler>();
const waiting = new Map<number, (answer: Message) => void>();
/** Begins at random: after a reload, answers to the former page's calls may still come. */
let counter = Math.floor(Math.random() * 1e9);
let connected: HostPort | undefined;

function port(): HostPort | undefined {
  const host = window.corvanHost;
  if (host && host !== connected) {
    connected = host;
    host.onmessage = event => receive(event.data);
  }
  return host;
}

/** Sends one message on a channel; the answer is null when nobody handles it. */
export function sendMessage(channel: string, message: Message): Promise<Message> {
  const host = port();
  if (!host) return Promise.resolve(null);
  const id = ++counter;
  return new Promise((resolve, reject) => {
    waiting.set(id, resolve);
    try {
      host.postMessage(JSON.stringify({ id, channel, message: toBase64(message) }));
    } catch (error) {
      waiting.delete(id);
      reject(error);
    }
  });
}

/** Sets or removes the module's own handler of a channel. */
export function handleMessages(channel: string, handler: Handler | null) {
  port();
  if (handler) handlers.set(channel, handler);
  else handlers.delete(channel);
}

/** An answer that can't be read ends the wait, too: as if nobody had handled the call. */
async function receive(text: string) {
  let answer: Message = null;
  try {
    const { reply, id, channel, message } = JSON.parse(text);
    if (typeof reply === 'number') {
      const resolve = waiting.get(reply);
      waiting.delete(reply);
      try {
        answer = fromBase64(message);
      } finally {
        resolve?.(answer);
      }
    } else if (typeof id === 'number' && typeof channel === 'string') {
      try {
        answer = await deliverMessage(channel, fromBase64(message));
      } finally {
        port()?.postMessage(JSON.stringify({ reply: id, message: toBase64(answer) }));
      }
    } else throw new TypeError('neither a message nor an answer');
  } catch (error) {
    logLine('code', `frame of the host skipped: ${(error as Error).message}`);
  }
}

/** Hands a message to the module's own handler of the channel, as if the host had sent it. */
export function deliverMessage(channel: string, message: Message): Message | Promise<Message> {
  const handler = handlers.get(channel);
  if (handler) return handler(message);
  logLine('code', `no handler for channel ${channel}`);
  return null;
}

/** In steps, since a picture's bytes are too many arguments for one call. */
export function toBase64(bytes: Message): string | null {
  if (!bytes) return null;
  let binary = '';
  for (let at = 0; at < bytes.length; at += 0x8000)
    binary += String.fromCharCode(...bytes.subarray(at, at + 0x8000));
  return btoa(binary);
}

export function fromBase64(text: string | null | undefined): Message {
  if (text == null) return null;
  const binary = atob(text);
  const bytes = new Uint8Array(binary.length);
  for (let at = 0; at < binary.length; at++) bytes[at] = binary.charCodeAt(at);
  return bytes;
}
