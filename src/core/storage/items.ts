import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import { parseJson } from '../text/records';

/** The one key that is kept in the secure store. */
export const TOKEN_KEY = 'token';
/** The key of the id of the user who signed in last. The id stays after they have signed out. */
export const LAST_USER_KEY = 'lastUserId';

let installCheck: Promise<void> | undefined;

/**
 * Removes a token that an earlier installation left in iOS's keychain. Deleting the app empties only the plain store,
 * so an empty plain store means a new installation. Every launch writes to that store, so this check must come before
 * the first write.
 */
export function dropTokenOfEarlierInstall(): void {
  const drop = async () => {
    if (keyValueStore.getAllKeys().length === 0) await secureStore.removeItem(TOKEN_KEY);
  };
  installCheck = drop().catch((error) => console.error(`Error removing storage item "${TOKEN_KEY}":`, error));
}

async function writeToken(token: string) {
  await secureStore.setItem(TOKEN_KEY, token);
  keyValueStore.removeItem(TOKEN_KEY);
}

/**
 * Earlier versions kept the token in the plain store. It moves to the secure store when it is first read. Unlike
 * `getStorageItem`, this rejects when the keychain cannot be read, as can happen on a locked phone: `null` would mean
 * that nobody is signed in.
 */
export async function readToken(): Promise<string | null> {
  await installCheck;
  const secured = await secureStore.getItem(TOKEN_KEY);
  const plain = keyValueStore.getItem(TOKEN_KEY);
  if (plain !== null) await writeToken(secured ?? plain);
  return secured ?? plain;
}

/** Reads a stored text. Returns `null` if the key is absent or cannot be read. */
export async function getStorageItem(key: string): Promise<string | null> {
  try {
    return key === TOKEN_KEY ? await readToken() : keyValueStore.getItem(key);
  } catch (error) {
    console.error(`Error getting storage item "${key}":`, error);
    return null;
  }
}

/** A stored JSON value; `null` when it is absent, corrupt or not of the expected shape. */
export async function getStorageJson<Value>(
  key: string,
  isValid: (value: unknown) => value is Value,
): Promise<Value | null> {
  const value = parseJson(await getStorageItem(key));
  return isValid(value) ? value : null;
}

/** Stores a text. If the value is null or undefined, the stored text stays. */
export async function setStorageItem(key: string, value: string | null | undefined): Promise<void> {
  if (value === null || value === undefined) return;
  try {
    if (key === TOKEN_KEY) await writeToken(value);
    else keyValueStore.setItem(key, value);
  } catch (error) {
    console.error(`Error setting storage item "${key}":`, error);
    throw error;
  }
}

export async function removeStorageItem(key: string): Promise<void> {
  try {
    keyValueStore.removeItem(key);
    if (key === TOKEN_KEY) await secureStore.removeItem(key);
  } catch (error) {
    console.error(`Error removing storage item "${key}":`, error);
    throw error;
  }
}
