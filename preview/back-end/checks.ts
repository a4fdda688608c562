/*
 * Plays the server's part in encrypting bodies and checking signatures, with keys from the
 * `CORVAN_` settings of the mode "preview". `decrypted` and `encrypted` share one layout: 16 bytes
 * of initialisation vector, then the ciphertext. `signatureFault` rebuilds the text that the
 * caller signed and returns the first objection, or undefined. It remembers nonces as long as the
 * process runs, so it must see each request just once.
 */
import { createCipheriv, createDecipheriv, createHash, createHmac, randomBytes } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import { loadEnv } from 'vite';

/** What a server does with a request before it looks at it; written from the other side's point of view. */
const settings = loadEnv('preview', process.cwd(), 'CORVAN_');
const bodyKey = settings.CORVAN_BODY_KEY ?? '';
const secrets = new Map(
  ['ONLINE', 'TEST'].map(name => [
    settings[`CORVAN_${name}_SIGN_KEY`],
    settings[`CORVAN_${name}_SIGN_SECRET`] ?? '',
  ]),
);

export function decrypted(headers: IncomingMessage['headers'], bytes: Buffer): Buffer {
  if (headers['corvan-encryption-type'] !== 'v2') return bytes;
  const cipher = createDecipheriv('aes-128-cbc', bodyKey, bytes.subarray(0, 16));
  return Buffer.concat([cipher.update(bytes.subarray(16)), cipher.final()]);
}

export function encrypted(text: string): Buffer {
  const vector = randomBytes(16);
  const cipher = createCipheriv('aes-128-cbc', bodyKey, vector);
  return Buffer.concat([vector, cipher.update(text), cipher.final()]);
}

const usedNonces = new Set<string>();

/** Says what is wrong with the signature of a request, if anything is. */
export function signatureFault(
  { method, headers }: IncomingMessage,
  url: URL,
  body: Buffer,
): string | undefined {
  const [key, nonce, time, signature] = ['key', 'nonce', 'timestamp', 'signature'].map(name =>
    String(headers[`x-ca-${name}`] ?? ''),
  ) as [string, string, string, string];
  const secret = secrets.get(key);
  if (!secret) return `unknown key ${key}`;
  if (!/^[\da-f]{8}-[\da-f]{4}-1[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/.test(nonce))
    return 'the nonce is no UUID of version 1';
  if (usedNonces.has(nonce)) return 'the nonce was used before';
  // Noted before time and signature are checked: even a refused request needs a new nonce for its
  // next try.
  usedNonces.add(nonce);
  // Negated so that a time that is no number fails too, as every comparison with NaN is false.
  // Five minutes either way are allowed.
  if (!(Math.abs(Date.now() - Number(time)) < 300_000)) return 'the time is not the current one';

  const query = Object.fromEntries(url.searchParams);
  const isJson = headers['content-type']?.startsWith('application/json');
  const lines = [
    method,
    url.pathname,
    Object.keys(query)
      .sort()
      .map(name => `${name}=${encoded(query[name]!)}`)
      .join('&'),
    body.length && isJson ? createHash('md5').update(body).digest('hex') : '',
    `x-ca-key:${key}`,
    `x-ca-nonce:${nonce}`,
    `x-ca-timestamp:${time}`,
  ];
  const expected = createHmac('sha256', secret).update(lines.join('\n')).digest('base64');
  return signature === expected ? undefined : 'the signature does not fit';
}

/**
 * Works on UTF-8 bytes, not characters: "é" becomes %C3%A9, a space "+", and a line break %0A,
 * with the zero that `padStart` adds.
 */
const encoded = (value: string) =>
  Array.from(Buffer.from(value), byte => {
    const char = String.fromCharCode(byte);
    if (/[\w.~-]/.test(char)) return char;
    return char === ' ' ? '+' : `%${byte.toString(16).toUpperCase().padStart(2, '0')}`;
  }).join('');
