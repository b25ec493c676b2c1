import type { ContactRecord, FavoriteContact } from '@/core/records/contact';
import { favoritesAfter, readFavorites, writeFavorites } from '@/services/contacts';
import type { Environment } from './contactsState';

type Change = (favorites: FavoriteContact[]) => FavoriteContact[];

/** Followed contacts that the user has recently created, edited or opened. They are kept on the device. */
export function createFavorites({ get, set }: Environment) {
  let queue: Promise<FavoriteContact[]> = Promise.resolve([]);

  /** Stored favourites are copies. Once the followed contacts are loaded, this puts them in place of their copies. */
  function asFollowed(favorites: FavoriteContact[]): FavoriteContact[] {
    const { isServerDataKnown, serverData } = get();
    if (!isServerDataKnown) return [...favorites];
    return favorites.flatMap(({ Id, Update }) => {
      const contact = serverData.find((followed) => followed.Id === Id);
      return contact ? { ...contact, Update } : [];
    });
  }

  async function apply(change?: Change) {
    const stored = await readFavorites();
    const favorites = change?.(stored) ?? stored;
    if (change) await writeFavorites(favorites);

    const favoriteContacts = asFollowed(favorites).sort((a, b) => Date.parse(b.Update) - Date.parse(a.Update));
    set({ favoriteContacts });
    return favoriteContacts;
  }

  /** Runs the changes one after the other. Two at once would start from the same stored list, and one would be lost. */
  function enqueue(change?: Change) {
    queue = queue.then(() => apply(change));
    return queue;
  }

  return {
    getFavoriteContacts: () => enqueue(),
    /** If the contact is followed, makes it the first favourite. Otherwise removes it from the favourites. */
    updateFavoriteContact: (contact: ContactRecord) => enqueue((favorites) => favoritesAfter(favorites, contact)),
    removeFromFavorites: (contact: ContactRecord) =>
      enqueue((favorites) => favoritesAfter(favorites, { ...contact, Following: false })),
    emptyFavorites: () => enqueue(() => []),
  };
}
