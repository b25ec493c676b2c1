import { useState } from 'react';
import { useFavoritesContext, useModalManagerContext, useUserContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import type { FavoriteCandidate } from '@/core/records/favorite';
import { haptics } from '@/platform/haptics';

/** A listing's heart: it asks for a list to add the listing to, or takes it out of every list. */
export function useListingFavorite(listing: FavoriteCandidate) {
  const { isLogin } = useUserContext();
  const { isInFavorites, addOrUpdateRange } = useFavoritesContext();
  const { showFavoriteListActionSheet } = useModalManagerContext();
  // By id, not a flag: a recycled list row shows one listing after another.
  const [removingId, setRemovingId] = useState<string>();

  const id = String(listing.TavorinId ?? '');
  const isRemoving = removingId === id;
  // The lists drop the listing at once, but the heart waits for the service.
  const isFavorite = isRemoving || isInFavorites(id).isInList;

  async function remove() {
    setRemovingId(id);
    const isRemoved = await addOrUpdateRange([], id).catch((error) => console.error('Favorite removal failed:', error));
    if (isRemoved) haptics.trigger('notificationSuccess');
    setRemovingId(undefined);
  }

  async function toggle() {
    if (isRemoving) return;
    if (!isLogin) navigate('Login');
    else if (isFavorite) await remove();
    else showFavoriteListActionSheet(listing);
  }

  return { isFavorite, isRemoving, toggle };
}
