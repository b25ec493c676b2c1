import { showMessage } from '@/core/messages';
import type { FavoriteList, FavoriteListSummary, FavoriteListSummaryEntry } from '@/core/records/favorite';
import type { LanguageFile, TextKey } from '@/locales';
import { createFavoriteService, type FavoriteServiceResult } from '@/services/favorites/FavoriteService';
import type { Store } from '../createStore';
import { indexed, type Membership, withMembership } from './membership';

/** The functions that change lists return whether the service accepted the change, and report a failure themselves. */
export interface FavoritesContextValue {
  favoriteLists: FavoriteList[];
  favoriteListSummary: FavoriteListSummary | null;
  /** `refreshFavoriteLists` is running. */
  loading: boolean;
  /** The last read of the summary failed. What an earlier read brought is still held. */
  hasFailed: boolean;
  /** This function's identity changes whenever the summary does. */
  isInFavorites: (listingId: number | string) => { isInList: boolean; lists: FavoriteListSummaryEntry[] };
  getDefaultFavoriteList: () => FavoriteList | undefined;
  /** Returns an empty list after a failure. */
  getFavoriteComparables: (listId: number) => Promise<unknown[]>;
  refreshFavoriteLists: () => Promise<void>;
  /** Reads only the lists' names and sizes again. */
  getFavoriteLists: () => Promise<void>;
  /** Reads only the summary again, and returns it, or null after a failure. */
  getFavoriteListSummary: () => Promise<FavoriteListSummary | null>;
  /** Reads the lists again in the background, and returns whether they were updated. A failure changes nothing. */
  followComeback: () => Promise<boolean>;
  createFavoriteList: (name: string) => Promise<boolean>;
  deleteFavoriteList: (listId: number) => Promise<boolean>;
  updateFavoriteListName: (listId: number, name: string) => Promise<boolean>;
  addToFavorite: (listId: number, listingId: string) => Promise<boolean>;
  removeFromFavorite: (listId: number, listingId: string, failure?: TextKey) => Promise<boolean>;
  /** Puts the listing into exactly these lists. */
  addOrUpdateRange: (listIds: number[], listingId: string) => Promise<boolean>;
}

/** The period from one user's sign-in to their sign-out. */
export interface Visit {
  isCurrent: () => boolean;
  texts: () => LanguageFile;
}

export function createFavoritesState(
  store: Store<FavoritesContextValue>,
  { isCurrent, texts }: Visit,
): FavoritesContextValue {
  const service = createFavoriteService({
    onError({ message }, operation) {
      console.error(`[FavoritesContext] ${operation} failed:`, message);
      if (isCurrent()) showMessage({ message, fallbackMessage: texts().locale.error_occurred, type: 'danger' });
    },
  });

  function set(changes: Partial<FavoritesContextValue>) {
    if (isCurrent()) store.set(changes);
  }

  async function getFavoriteLists() {
    if (!isCurrent()) return;
    const result = await service.getFavoriteLists();
    if (result.success) set({ favoriteLists: result.data });
  }

  /** How many changes the service has answered. */
  let changes = 0;
  let unansweredChanges = 0;

  async function getFavoriteListSummary(): Promise<FavoriteListSummary | null> {
    if (!isCurrent()) return null;
    const seen = changes;
    const result = await service.getFavoriteListSummary();
    // This summary was requested before a change, and would undo it. So read again.
    if (seen !== changes) return getFavoriteListSummary();
    set({ ...(result.success && indexed(result.data)), hasFailed: !result.success });
    return result.success ? result.data : null;
  }

  async function refreshFavoriteLists() {
    if (!isCurrent()) return;
    set({ loading: true, hasFailed: false });
    await Promise.all([getFavoriteLists(), getFavoriteListSummary()]);
    set({ loading: false });
  }

  async function followComeback() {
    if (store.get().loading) return false;
    const seen = changes;
    const [lists, summary] = await Promise.all([
      service.getFavoriteLists({ silent: true }),
      service.getFavoriteListSummary({ silent: true }),
    ]);
    // If the user has changed something meanwhile, these answers lack the change.
    if (!lists.success || !summary.success || seen !== changes || unansweredChanges > 0) return false;
    set({ favoriteLists: lists.data, ...indexed(summary.data), hasFailed: false });
    return true;
  }

  async function answered(write: () => Promise<FavoriteServiceResult>) {
    unansweredChanges++;
    const result = await write();
    unansweredChanges--;
    changes++;
    return result;
  }

  /** Reads the lists again even after a failure: the service may have made the change, and the user might repeat it. */
  async function changeLists(write: () => Promise<FavoriteServiceResult>): Promise<boolean> {
    if (!isCurrent()) return false;
    const { success } = await answered(write);
    await refreshFavoriteLists();
    return success;
  }

  function applyMembership(listingId: string, belongsIn: Membership) {
    const summary = store.get().favoriteListSummary;
    if (summary) set(indexed(withMembership(summary, listingId, belongsIn)));
  }

  /** Shows the change at once. If the service refuses it, only this change is undone, and not others made meanwhile. */
  async function changeMembership(
    listingId: string,
    belongsIn: Membership,
    write: () => Promise<FavoriteServiceResult>,
    failure: TextKey,
  ): Promise<boolean> {
    if (!isCurrent()) return false;
    const lists = store.get().favoriteListSummary?.Result ?? [];
    const before = new Map(lists.map(({ id, comparables }) => [id, comparables.includes(listingId)]));
    applyMembership(listingId, belongsIn);

    const { success } = await answered(write);
    if (!isCurrent()) return false;
    if (success) {
      // A read that began before this change may have ended meanwhile and hidden it. So show the change again.
      applyMembership(listingId, belongsIn);
      void getFavoriteLists();
    } else {
      applyMembership(listingId, (id) => (belongsIn(id) === undefined ? undefined : before.get(id)));
      showMessage({ message: texts().locale[failure], type: 'danger' });
      // The service may have made the change in spite of the failure.
      void getFavoriteListSummary();
    }
    return success;
  }

  return {
    favoriteLists: [],
    ...indexed(null),
    loading: false,
    hasFailed: false,
    getDefaultFavoriteList: () => store.get().favoriteLists.find(({ isDefault }) => isDefault),
    async getFavoriteComparables(listId) {
      const result = isCurrent() ? await service.getFavoriteComparables(listId) : undefined;
      return result?.success ? result.data : [];
    },
    refreshFavoriteLists,
    getFavoriteLists,
    getFavoriteListSummary,
    followComeback,
    createFavoriteList: (name) => changeLists(() => service.createFavoriteList(name)),
    deleteFavoriteList: (listId) => changeLists(() => service.deleteFavoriteList(listId)),
    updateFavoriteListName: (listId, name) => changeLists(() => service.updateFavoriteListName(listId, name)),

    async addToFavorite(listId, listingId) {
      const isAdded = await changeMembership(
        listingId,
        (id) => id === listId || undefined,
        () => service.addToFavorite(listId, listingId),
        'add_to_favorites_failed',
      );
      // The first favourite creates the default list, which only the service can describe.
      if (isAdded) await getFavoriteListSummary();
      return isAdded;
    },

    removeFromFavorite: (listId, listingId, failure = 'remove_from_favorites_failed') =>
      changeMembership(
        listingId,
        (id) => (id === listId ? false : undefined),
        () => service.removeFromFavorite(listId, listingId),
        failure,
      ),

    addOrUpdateRange: (listIds, listingId) =>
      changeMembership(
        listingId,
        (id) => listIds.includes(id),
        () => service.addOrUpdateRange(listIds, listingId),
        'update_favorites_failed',
      ),
  };
}
