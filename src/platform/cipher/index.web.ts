import { ecb } from '@noble/ciphers/aes.js';
import { base64 } from '../base64';
import type { Cipher } from './interface';

/**
 * How many Base64 characters are decoded at a time. Their bytes have to fill whole blocks of the cipher. The data of a
 * map level is decoded several times faster in such pieces.
 */
const PIECE = 64 * 1024;

export const cipher: Cipher = {
  decrypt(ciphertext, key) {
    const keyBytes = new TextEncoder().encode(key);
    const decoder = new TextDecoder();
    let text = '';
    for (let at = 0; at < ciphertext.length; at += PIECE) {
      const hasMore = at + PIECE < ciphertext.length;
      const bytes = base64.decode(ciphertext.slice(at, at + PIECE));
      text += decoder.decode(ecb(keyBytes, { disablePadding: hasMore }).decrypt(bytes), { stream: hasMore });
    }
    return text;
  },
};
