import { useConfirm } from '@/components';
import { useFavoritesContext, useLanguageContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import type { FavoriteList } from '@/core/records/favorite';

/**
 * Returns a function that asks for confirmation, removes a listing from the list, and resolves to whether it is gone.
 */
export function useRemoveFromList(list: FavoriteList | undefined) {
  const { t } = useLanguageContext();
  const { removeFromFavorite } = useFavoritesContext();
  const confirm = useConfirm();

  return async function handleRemoveFromFavorite(listingId: string): Promise<boolean> {
    if (!list) {
      showMessage({ message: t.locale.list_not_found, type: 'danger' });
      return false;
    }
    const isWanted = await confirm(t.locale.remove_from_list, t.locale.confirm_remove_from_list, t.locale.remove);
    return isWanted && removeFromFavorite(list.id, listingId, 'error_removing_from_list');
  };
}
