import { cipher } from '@/platform/cipher';
import { fastest } from './timing';

/** Bundled on its own, to run in whichever engine is measured. */
async function measureDecryption(ciphertext: string, key: string): Promise<number> {
  const plain = cipher.decrypt(ciphertext, key);
  const parsing = await fastest(() => JSON.parse(plain));
  return (await fastest(() => JSON.parse(cipher.decrypt(ciphertext, key)))) / parsing;
}

Object.assign(globalThis, { measureDecryption });
