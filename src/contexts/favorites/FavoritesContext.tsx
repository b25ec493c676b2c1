import { type PropsWithChildren, useEffect, useState } from 'react';
import { useRetryOnReconnect, useStableHandler } from '@/core/requests';
import { createFavoriteService } from '@/services/favorites/FavoriteService';
import { createStore } from '../createStore';
import { createStoreContext, useStore } from '../createStoreContext';
import { useLanguageContext } from '../LanguageContext';
import { useComebackRead } from '../useComebackRead';
import { useUserContext } from '../user/UserContext';
import { createFavoritesState, type FavoritesContextValue } from './favoritesState';

const [FavoritesContext, useFavoritesContext] = createStoreContext<FavoritesContextValue>(
  'useFavoritesContext',
  'FavoritesProvider',
);

export { useFavoritesContext };

export function FavoritesProvider({ children }: PropsWithChildren) {
  const userId = useUserContext().user?.information.id.value;
  const { t } = useLanguageContext();
  const texts = useStableHandler(() => t);
  const [store] = useState(() =>
    createStore<FavoritesContextValue>((own) => createFavoritesState(own, { isCurrent: () => false, texts })),
  );

  // Each user starts with an empty state, and answers for the previous user are dropped.
  useEffect(() => {
    let isCurrent = userId !== undefined;
    const state = createFavoritesState(store, { isCurrent: () => isCurrent, texts });
    store.set(state);
    void state.refreshFavoriteLists();
    return () => {
      isCurrent = false;
      createFavoriteService().clearServiceCache();
    };
  }, [store, userId, texts]);

  const { hasFailed, refreshFavoriteLists } = useStore(store);
  useRetryOnReconnect(hasFailed, refreshFavoriteLists);
  useComebackRead(userId, () => store.get().followComeback());

  return <FavoritesContext value={store}>{children}</FavoritesContext>;
}
