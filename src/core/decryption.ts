import { cipher } from '@/platform/cipher';
import { parseJson } from '@/platform/transport/json';
import { type AnswerOptions, type GetOptions, get } from './http';
import { settings } from './settings';

function plainTextOf(encrypted: unknown): string {
  if (typeof encrypted !== 'string' || !encrypted) throw new Error('No encrypted data was provided.');
  let text: string;
  try {
    text = cipher.decrypt(encrypted, settings.pInterfaceH);
  } catch (cause) {
    // Each cipher words its errors differently, and none of them says that the decryption failed.
    throw new Error(`Decryption failed${cause instanceof Error ? `: ${cause.message}` : '.'}`, { cause });
  }
  if (!text) throw new Error('Decryption resulted in an empty string.');
  return text;
}

/**
 * Decrypts an answer, which is a Base64 text, and returns the JSON value in it. Despite its name it uses no worklet.
 */
export async function decryptDataWithWorklet<Value>(encrypted: string | null | undefined): Promise<Value> {
  try {
    return parseJson(plainTextOf(encrypted)) as Value;
  } catch (error) {
    console.warn('Failed to decrypt an answer:', error);
    throw error;
  }
}

const NO_BODY = Symbol('no body');

/**
 * Like `get`, for encrypted answers. An answer without data gives `whenEmpty`, and one that cannot be decrypted throws.
 */
export async function getDecrypted<Value>(
  url: string,
  { whenEmpty = null, ...options }: GetOptions & Pick<AnswerOptions<Value>, 'whenEmpty'> = {},
): Promise<Value | null> {
  const encrypted = await get<string | typeof NO_BODY>(url, { ...options, whenEmpty: NO_BODY });
  if (encrypted === null) return null;
  return encrypted === NO_BODY ? whenEmpty : ((await decryptDataWithWorklet<Value | null>(encrypted)) ?? whenEmpty);
}
