import { hmac } from '@noble/hashes/hmac.js';
import { md5 } from '@noble/hashes/legacy.js';
import { sha256 } from '@noble/hashes/sha2.js';

/** Digests that browsers lack: MD5 everywhere, HMAC on pages without a secure origin. */
export { md5 };
export const hmacSha256 = (key: Uint8Array, data: Uint8Array) => hmac(sha256, key, data);
