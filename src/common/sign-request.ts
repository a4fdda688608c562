import { getSpecialConfig } from '../platform/corvan-trade-plugin.ts';
import { inTime } from '../platform/in-time.ts';
import { signingPair } from '../platform/settings.ts';
import { configuration } from './common-model.ts';
import { queryText } from './query-text.ts';

// loaded when needed: the first question needs only what browsers have
const digests = () => import('./digests.ts');

const bytesOf = (text: string) => new TextEncoder().encode(text);
const hex = (bytes: Uint8Array) =>
  Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('');

async function hmacSha256(secret: string, text: string): Promise<Uint8Array> {
  const [key, data] = [bytesOf(secret), bytesOf(text)];
  if (!crypto.subtle || !key.length) return (await digests()).hmacSha256(key, data);
  const algorithm = { name: 'HMAC', hash: 'SHA-256' };
  const ready = await crypto.subtle.importKey('raw', key, algorithm, false, ['sign']);
  return new Uint8Array(await crypto.subtle.sign('HMAC', ready, data));
}

/** Signs the method, address and JSON text of a request to the OAuth back end. */
export async function signatureHeaders(method: string, url: URL, body: string | null) {
  const { key, secret } = signingPair(configuration.value?.isTest ? 'TEST' : 'ONLINE');
  const nonce = timeUuid();
  const time = await currentTime();
  const query = [...new Map(url.searchParams)].sort(([a], [b]) => (a < b ? -1 : 1));
  const signed = [
    method,
    url.pathname,
    queryText(query),
    body ? hex((await digests()).md5(bytesOf(body))) : '',
    `x-ca-key:${key}`,
    `x-ca-nonce:${nonce}`,
    `x-ca-timestamp:${time}`,
  ].join('\n');
  const signature = await hmacSha256(secret, signed);
  return {
    'x-ca-signature': btoa(String.fromCharCode(...signature)),
    'x-ca-key': key,
    'x-ca-nonce': nonce,
    'x-ca-timestamp': String(time),
  };
}

/** The host app's time, since a phone's clock may be wrong. */
async function currentTime(): Promise<number> {
  const values = await inTime(getSpecialConfig(['server.timeStamp'])).catch(() => null);
  const time = values?.['server.timeStamp'];
  return Number.isInteger(time) ? (time as number) : Date.now();
}

/** Tenths of a microsecond from the start of the Gregorian calendar to 1970. */
const GREGORIAN = 122_192_928_000_000_000n;

/** A UUID of version 1. Its clock sequence and node are random, as the standard allows. */
function timeUuid(): string {
  const time = (BigInt(Date.now()) * 10_000n + GREGORIAN).toString(16).padStart(15, '0');
  const random = crypto.getRandomValues(new Uint8Array(8));
  random[0] = (random[0]! & 0x3f) | 0x80;
  random[2]! |= 1;
  const rest = hex(random);
  return [
    time.slice(7),
    time.slice(3, 7),
    `1${time.slice(0, 3)}`,
    rest.slice(0, 4),
    rest.slice(4),
  ].join('-');
}
