import { createCipheriv, createDecipheriv } from 'node:crypto';
import { sandboxKeys } from '../appSettings';

/** The body of an encrypted answer: the JSON document as Base64 of AES-128-ECB. */
export function encrypted(document: unknown): string {
  const cipher = createCipheriv('aes-128-ecb', sandboxKeys.answer, null);
  return Buffer.concat([cipher.update(JSON.stringify(document), 'utf8'), cipher.final()]).toString('base64');
}

/** The document in an encrypted answer; `undefined` for any other text. */
export function decrypted(text: string): unknown {
  try {
    const cipher = createDecipheriv('aes-128-ecb', sandboxKeys.answer, null);
    return JSON.parse(Buffer.concat([cipher.update(text, 'base64'), cipher.final()]).toString('utf8'));
  } catch {
    return undefined;
  }
}
