import { ecb } from '@noble/ciphers/aes.js';
import { base64 } from './base64';
import type { Cipher } from './interfaces/cipher';

export const cipher: Cipher = {
  decrypt: (ciphertext, key) =>
    new TextDecoder().decode(ecb(new TextEncoder().encode(key)).decrypt(base64.decode(ciphertext))),
};
