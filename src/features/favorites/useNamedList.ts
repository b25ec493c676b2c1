import { useState } from 'react';
import type { FavoriteListSummaryEntry } from '@/core/records/favorite';

/**
 * Finds a list of favourites by its name. Once found, the list is still returned after a rename, which can happen while
 * the user has one of its listings open.
 */
export function useNamedList(lists: FavoriteListSummaryEntry[] | undefined, name: string | undefined) {
  const named = lists?.find((list) => list.name === name);
  const [found, setFound] = useState({ name, id: named?.id });
  if (name !== found.name || (named && named.id !== found.id)) setFound({ name, id: named?.id });
  return named ?? lists?.find(({ id }) => id === found.id);
}
