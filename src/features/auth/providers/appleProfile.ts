import { jwtDecode } from 'jwt-decode';
import { getStorageJson, removeStorageItem, setStorageItem } from '@/core/storage';
import { isObject } from '@/core/text';
import type { AppleCredential } from '@/platform/appleSignIn/interface';
import { keyValueStore } from '@/platform/keyValueStore';

export interface AppleProfileRecord {
  email: string | null;
  name: string | null;
  surname: string | null;
}

const firstText = (...values: unknown[]) =>
  values.find((value): value is string => typeof value === 'string' && value !== '') ?? null;

/**
 * Returns the profile of the user who has signed in with Apple, or `null` without an e-mail address. Apple gives the
 * name only once, so on iOS it is stored under Apple's id of the user. Android's web flow gives no such id.
 */
export async function appleProfileOf(credential: AppleCredential): Promise<AppleProfileRecord | null> {
  const { user, givenName, familyName } = credential;
  const claimed = jwtDecode<{ email?: string }>(credential.identityToken).email;
  if (!user) return claimed ? { email: claimed, name: givenName, surname: null } : null;

  const stored = await getStorageJson(user, isObject);
  const profile = {
    email: firstText(credential.email, claimed, stored?.email),
    name: firstText(givenName, stored?.name),
    surname: firstText(familyName, stored?.surname),
  };
  if (!profile.email) return null;
  await setStorageItem(user, JSON.stringify(profile));
  return profile;
}

const isProfile = (value: unknown): value is AppleProfileRecord =>
  isObject(value) && Object.keys(value).join() === 'email,name,surname';

/**
 * Called when an account is deleted. Deletes every stored Apple profile, because nothing records which one belongs to
 * that account.
 */
export async function forgetAppleProfiles(): Promise<void> {
  for (const key of keyValueStore.getAllKeys()) {
    if (await getStorageJson(key, isProfile)) await removeStorageItem(key);
  }
}
