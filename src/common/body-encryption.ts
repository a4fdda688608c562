import { cbc } from '@noble/ciphers/aes.js';
import { concatBytes } from '@noble/ciphers/utils.js';
import { bodyKey } from '../platform/settings.ts';

const VECTOR = 16;
const cipher = (vector: Uint8Array) => cbc(new TextEncoder().encode(bodyKey), vector);

/** The initialisation vector and behind it the encrypted body; an empty body stays empty. */
export function encrypt(plain: Uint8Array): Uint8Array<ArrayBuffer> {
  if (!plain.length) return new Uint8Array();
  const vector = crypto.getRandomValues(new Uint8Array(VECTOR));
  return concatBytes(vector, cipher(vector).encrypt(plain));
}

export function decrypt(body: Uint8Array): Uint8Array<ArrayBuffer> {
  if (!body.length || body.length === VECTOR) return new Uint8Array();
  return new Uint8Array(cipher(body.subarray(0, VECTOR)).decrypt(body.subarray(VECTOR)));
}
