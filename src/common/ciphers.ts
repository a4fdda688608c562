/** What browsers lack where the page's origin counts as insecure. */
export { cbc } from '@noble/ciphers/aes.js';
