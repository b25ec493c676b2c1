import { useFavoritesContext, useModalManagerContext, useUserContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import type { FavoriteCandidate } from '@/core/records/favorite';
import { useWrite } from '@/core/requests';
import { haptics } from '@/platform/haptics';

/**
 * For a listing's heart button. If nobody is signed in, `toggle` opens the sign-in. If exactly one favourite list
 * contains the listing, `toggle` removes the listing from that list. Otherwise it opens the sheet of favourite lists,
 * so that a single tap never removes the listing from several lists.
 */
export function useListingFavorite(listing: FavoriteCandidate) {
  const { isLogin } = useUserContext();
  const { isInFavorites, removeFromFavorite } = useFavoritesContext();
  const { showFavoriteListActionSheet } = useModalManagerContext();
  // Each removal is tracked by its listing's id, because a recycled list row shows one listing after another.
  const removal = useWrite<string>('runsAlongside');

  const id = String(listing.TavorinId ?? '');
  const isRemoving = removal.isRunning(id);
  // The list drops the listing at once, but the heart stays filled until the service has confirmed the removal.
  const { isInList, lists } = isInFavorites(id);
  const isFavorite = isRemoving || isInList;

  const removeFrom = (listId: number) =>
    removal.run(() => removeFromFavorite(listId, id), {
      name: id,
      logLine: 'Favorite removal failed:',
      onDone: (isRemoved) => isRemoved && haptics.trigger('notificationSuccess'),
    });

  async function toggle() {
    if (isRemoving) return;
    const [list, ...others] = lists;
    if (!isLogin) navigate('Login');
    else if (list && others.length === 0) await removeFrom(list.id);
    else showFavoriteListActionSheet(listing);
  }

  return { isFavorite, isRemoving, toggle };
}
