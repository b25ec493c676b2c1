import { useFavoritesContext, useModalManagerContext, useUserContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import type { FavoriteCandidate } from '@/core/records/favorite';
import { useWrite } from '@/core/requests';
import { haptics } from '@/platform/haptics';

/**
 * For a listing's heart button. If exactly one list holds the listing, removes it from that list. Otherwise opens the
 * sheet of lists, so that a single tap never takes the listing out of several.
 */
export function useListingFavorite(listing: FavoriteCandidate) {
  const { isLogin } = useUserContext();
  const { isInFavorites, addOrUpdateRange } = useFavoritesContext();
  const { showFavoriteListActionSheet } = useModalManagerContext();
  // Each removal is tracked by its listing's id, because a recycled list row shows one listing after another.
  const removal = useWrite<string>('runsAlongside');

  const id = String(listing.TavorinId ?? '');
  const isRemoving = removal.isRunning(id);
  // The lists drop the listing at once, but the heart stays filled until the service has confirmed the removal.
  const { isInList, lists } = isInFavorites(id);
  const isFavorite = isRemoving || isInList;

  const remove = () =>
    removal.run(() => addOrUpdateRange([], id), {
      name: id,
      logLine: 'Favorite removal failed:',
      onDone: (isRemoved) => isRemoved && haptics.trigger('notificationSuccess'),
    });

  async function toggle() {
    if (isRemoving) return;
    if (!isLogin) navigate('Login');
    else if (lists.length === 1) await remove();
    else showFavoriteListActionSheet(listing);
  }

  return { isFavorite, isRemoving, toggle };
}
