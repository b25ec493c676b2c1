import { Buffer, bufferToString, createDecipheriv, toArrayBuffer } from 'react-native-quick-crypto';
import type { Cipher } from './interface';

// A map level is megabytes and the script engine has no JIT, so Base64, AES and UTF-8 all run natively.
// That rules out `Buffer.from(text)` and `toString`, which this library's `Buffer` runs byte by byte in script.
export const cipher: Cipher = {
  decrypt(ciphertext, key) {
    const decipher = createDecipheriv('aes-128-ecb', key, Buffer.alloc(0));
    const plain = Buffer.concat([decipher.update(ciphertext, 'base64'), decipher.final()]);
    return bufferToString(toArrayBuffer(plain), 'utf8');
  },
};
