import { Buffer, bufferToString, createDecipheriv, toArrayBuffer } from 'react-native-quick-crypto';
import type { Cipher } from './interface';

// The map's data is megabytes long and the JavaScript engine has no JIT, so Base64, AES and UTF-8 must all run in
// native code. So don't use `Buffer.from(text)` and `toString` here: the `Buffer` of this library runs them byte by
// byte in JavaScript.
export const cipher: Cipher = {
  decrypt(ciphertext, key) {
    const decipher = createDecipheriv('aes-128-ecb', key, Buffer.alloc(0));
    const plain = Buffer.concat([decipher.update(ciphertext, 'base64'), decipher.final()]);
    return bufferToString(toArrayBuffer(plain), 'utf8');
  },
};
