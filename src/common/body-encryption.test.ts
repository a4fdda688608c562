/*
 * Runs each check with the full `crypto` object and with one that has only `getRandomValues`, so
 * that both ways to the cipher are tested. The preview back end's own `decrypted` must also read
 * what `encrypt` sends.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { decrypted } from '../../preview/back-end/checks.ts';
import { decrypt, encrypt } from './body-encryption.ts';

afterEach(() => void vi.unstubAllGlobals());

/** In web views, and on pages without a secure origin. */
const browsers = [crypto, { getRandomValues: crypto.getRandomValues.bind(crypto) }];

// The size is the vector's 16 bytes plus the body padded to the next multiple of 16, with at least
// one byte of padding: 16 becomes 16 + 32 = 48.
test.each([
  [0, 0],
  [1, 32],
  [15, 32],
  [16, 48],
  [17, 48],
  [5000, 5024],
])('a body of %i bytes travels as %i', async (plainSize, size) => {
  const plain = crypto.getRandomValues(new Uint8Array(plainSize));
  for (const browser of browsers) {
    vi.stubGlobal('crypto', browser);
    const sent = await encrypt(plain);
    expect(sent).toHaveLength(size);
    expect(await decrypt(sent)).toEqual(plain);
    if (!size) continue;
    const arrived = decrypted({ 'corvan-encryption-type': 'v2' }, Buffer.from(sent));
    expect(new Uint8Array(arrived)).toEqual(plain);
    expect(await encrypt(plain)).not.toEqual(sent);
  }
});

test('a body that is only a vector is empty, a damaged one fails', async () => {
  for (const browser of browsers) {
    vi.stubGlobal('crypto', browser);
    expect(await decrypt(new Uint8Array(16))).toHaveLength(0);
    for (const size of [5, 20, 40]) await expect(decrypt(new Uint8Array(size))).rejects.toThrow();
    const sent = await encrypt(new Uint8Array(3));
    // CBC mixes the vector into the first block, so this turns the last padding byte from 13 into
    // 242, which is invalid.
    sent[15]! ^= 0xff;
    await expect(decrypt(sent)).rejects.toThrow();
  }
});
