import { Buffer, createDecipheriv } from 'react-native-quick-crypto';
import type { Cipher } from './interfaces/cipher';

// A map level is megabytes and the script engine has no JIT, so Base64, AES and UTF-8 all run natively.
export const cipher: Cipher = {
  decrypt(ciphertext, key) {
    const decipher = createDecipheriv('aes-128-ecb', Buffer.from(key, 'utf8'), Buffer.alloc(0));
    return Buffer.concat([decipher.update(Buffer.from(ciphertext, 'base64')), decipher.final()]).toString('utf8');
  },
};
