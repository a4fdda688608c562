import { hmac } from '@noble/hashes/hmac.js';
import { md5 } from '@noble/hashes/legacy.js';
import { sha256 } from '@noble/hashes/sha2.js';

/** The digests that browsers lack: MD5 everywhere, the others where the page's origin counts as insecure. */
export { md5 };
export const hmacSha256 = (key: Uint8Array, data: Uint8Array) => hmac(sha256, key, data);
