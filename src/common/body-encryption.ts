/*
 * Encrypts and decrypts bodies with AES-CBC under the key from the settings. Each encrypted body
 * carries its own random vector in front, where `decrypt` finds it again.
 */
import { bodyKey } from '../platform/settings.ts';

type Bytes = Uint8Array<ArrayBuffer>;

const VECTOR = 16;

/** Encrypts or decrypts with AES-CBC. */
async function run(action: 'encrypt' | 'decrypt', iv: Bytes, data: Bytes): Promise<Bytes> {
  const key = new TextEncoder().encode(bodyKey);
  if (!crypto.subtle) return (await import('./ciphers.ts')).cbc(key, iv)[action](data);
  const ready = await crypto.subtle.importKey('raw', key, 'AES-CBC', false, [action]);
  return new Uint8Array(await crypto.subtle[action]({ name: 'AES-CBC', iv }, ready, data));
}

/** The initialisation vector and behind it the encrypted body; an empty body stays empty. */
export async function encrypt(plain: Bytes): Promise<Bytes> {
  // Padding would otherwise turn an empty body into 32 bytes.
  if (!plain.length) return plain;
  const vector = crypto.getRandomValues(new Uint8Array(VECTOR));
  const encrypted = await run('encrypt', vector, plain);
  const body = new Uint8Array(VECTOR + encrypted.length);
  body.set(vector);
  body.set(encrypted, VECTOR);
  return body;
}

export async function decrypt(body: Bytes): Promise<Bytes> {
  // A vector alone has no block from which padding could be removed, so it counts as empty; other
  // incomplete lengths reject in `run`.
  if (!body.length || body.length === VECTOR) return new Uint8Array();
  return run('decrypt', body.slice(0, VECTOR), body.slice(VECTOR));
}
