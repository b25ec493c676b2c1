import { useEffect, useEffectEvent } from 'react';
import { useFavoritesContext } from '@/contexts';

/** The user's lists, which are read at sign-in. If that failed, they are read again each time `isShown` turns true. */
export function useListSummary(isShown = true) {
  const { favoriteListSummary, loading, hasFailed, refreshFavoriteLists } = useFavoritesContext();

  const retryIfFailed = useEffectEvent(() => hasFailed && refreshFavoriteLists());
  useEffect(() => {
    if (isShown) void retryIfFailed();
  }, [isShown]);

  return { lists: favoriteListSummary?.Result, isLoading: loading, hasFailed, reload: refreshFavoriteLists };
}
