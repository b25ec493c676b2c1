export interface Cipher {
  /**
   * AES-128-ECB with PKCS#7 padding, from Base64 to UTF-8 text. The key is its 16 characters as bytes.
   * Throws when the ciphertext or its padding is wrong.
   */
  decrypt(ciphertext: string, key: string): string;
}
