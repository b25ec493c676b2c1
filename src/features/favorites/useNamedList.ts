import { useState } from 'react';
import type { FavoriteListSummaryEntry } from '@/core/records/favorite';

/** The list that has this name, or had it before it was renamed: from a listing that was opened out of it, say. */
export function useNamedList(lists: FavoriteListSummaryEntry[] | undefined, name: string | undefined) {
  const named = lists?.find((list) => list.name === name);
  const [found, setFound] = useState({ name, id: named?.id });
  if (name !== found.name || (named && named.id !== found.id)) setFound({ name, id: named?.id });
  return named ?? lists?.find(({ id }) => id === found.id);
}
