/** A cipher that browsers lack on pages without a secure origin. */
export { cbc } from '@noble/ciphers/aes.js';
