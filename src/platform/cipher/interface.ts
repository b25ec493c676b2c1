export interface Cipher {
  /**
   * AES-128-ECB with PKCS#7 padding, from Base64 to UTF-8 text. The key is 16 characters, which are used as bytes.
   * Throws when the ciphertext or its padding is wrong.
   */
  decrypt(ciphertext: string, key: string): string;
}
