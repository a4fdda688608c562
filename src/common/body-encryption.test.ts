import { expect, test } from 'vitest';
import { decrypted } from '../../preview/back-end/checks.ts';
import { decrypt, encrypt } from './body-encryption.ts';

test.each([
  [0, 0],
  [1, 32],
  [15, 32],
  [16, 48],
  [17, 48],
  [5000, 5024],
])('a body of %i bytes travels as %i', (plainSize, size) => {
  const plain = crypto.getRandomValues(new Uint8Array(plainSize));
  const sent = encrypt(plain);
  expect(sent).toHaveLength(size);
  expect(decrypt(sent)).toEqual(plain);
  if (!size) return;
  const arrived = decrypted({ 'corvan-encryption-type': 'v2' }, Buffer.from(sent));
  expect(new Uint8Array(arrived)).toEqual(plain);
  expect(encrypt(plain)).not.toEqual(sent);
});

test('a body that is only a vector is empty, a damaged one fails', () => {
  expect(decrypt(new Uint8Array(16))).toHaveLength(0);
  for (const size of [5, 20, 40]) expect(() => decrypt(new Uint8Array(size))).toThrow();
  const sent = encrypt(new Uint8Array(3));
  sent[15]! ^= 0xff;
  expect(() => decrypt(sent)).toThrow();
});
