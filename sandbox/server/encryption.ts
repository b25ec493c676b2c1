import { createCipheriv } from 'node:crypto';
import { sandboxKeys } from '../appSettings';

/** The body of an encrypted answer: the JSON document as Base64 of AES-128-ECB. */
export function encrypted(document: unknown): string {
  const cipher = createCipheriv('aes-128-ecb', sandboxKeys.answer, null);
  return Buffer.concat([cipher.update(JSON.stringify(document), 'utf8'), cipher.final()]).toString('base64');
}
