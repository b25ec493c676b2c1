import { useState } from 'react';
import type { FavoriteListSummaryEntry } from '@/core/records/favorite';

/** The list with this name, even if it has been renamed meanwhile, for instance from a listing opened out of it. */
export function useNamedList(lists: FavoriteListSummaryEntry[] | undefined, name: string | undefined) {
  const named = lists?.find((list) => list.name === name);
  const [found, setFound] = useState({ name, id: named?.id });
  if (name !== found.name || (named && named.id !== found.id)) setFound({ name, id: named?.id });
  return named ?? lists?.find(({ id }) => id === found.id);
}
