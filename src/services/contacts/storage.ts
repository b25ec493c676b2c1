import type { ContactRecord, FavoriteContact, ReceivedContact } from '@/core/records/contact';
import { getStorageItem, getStorageJson, removeStorageItem, setStorageItem } from '@/core/storage';
import { isObject } from '@/core/text';
import { isSamePerson } from './matching';
import { completeContact } from './records';

const FAVORITES_KEY = 'contacts';
const CONSENT_KEY = 'contacts_consent_status';
const PERMISSION_KEY = 'contacts_permission_status';
const MOST_FAVORITES = 5;

/** Ignores a failed write, which the store has logged. The user's action must not fail because of it. */
const ignore = () => {};

export const hasStoredConsent = async () => (await getStorageItem(CONSENT_KEY)) === 'true';
export const storeConsent = () => setStorageItem(CONSENT_KEY, 'true').catch(ignore);
export const storePermissionGrant = () => setStorageItem(PERMISSION_KEY, 'authorized').catch(ignore);

/** Forgets the favourites and the consent, which belong to one user. */
export async function forgetStoredContacts(): Promise<void> {
  await Promise.all([removeStorageItem(FAVORITES_KEY), removeStorageItem(CONSENT_KEY)]).catch(ignore);
}

const isList = (value: unknown): value is (ReceivedContact & { Update?: string })[] =>
  Array.isArray(value) && value.every(isObject);

/** In the order in which they became favourites, newest first. */
export async function readFavorites(): Promise<FavoriteContact[]> {
  const stored = (await getStorageJson(FAVORITES_KEY, isList)) ?? [];
  return stored.map((entry) => ({ ...completeContact(entry), Update: entry.Update ?? '' }));
}

export const writeFavorites = (favorites: FavoriteContact[]) =>
  setStorageItem(FAVORITES_KEY, JSON.stringify(favorites)).catch(ignore);

/** Updates a followed contact in its place, or adds it at the front. Removes a contact that is not followed. */
export function favoritesAfter(favorites: FavoriteContact[], contact: ContactRecord): FavoriteContact[] {
  if (!contact.Following) return favorites.filter((favorite) => !isSamePerson(favorite, contact));

  const fresh = { ...contact, Update: new Date().toISOString() };
  const known = favorites.find((favorite) => isSamePerson(favorite, contact));
  if (!known) return [fresh, ...favorites].slice(0, MOST_FAVORITES);
  return favorites.map((favorite) => (favorite === known ? fresh : favorite));
}
