import { createContext, use } from 'react';

export interface FavoritesContextValue {
  /** Compares the id as text. Its identity changes whenever the lists do. */
  isInFavorites: (listingId: number | string) => { isInList: boolean };
  /** Puts the listing into exactly these lists, and answers whether the service took it. It reports its own failures. */
  addOrUpdateRange: (listIds: number[], listingId: string) => Promise<boolean>;
}

const FavoritesContext = createContext<FavoritesContextValue>({
  isInFavorites: () => ({ isInList: false }),
  addOrUpdateRange: async () => false,
});

export const useFavoritesContext = () => use(FavoritesContext);
