import type { FavoriteListSummary, FavoriteListSummaryEntry } from '@/core/records/favorite';

/** Returns whether the listing belongs in the list with this id, or undefined to leave that list alone. */
export type Membership = (listId: number) => boolean | undefined;

/** Returns the summary with `isInFavorites`, which every listing card calls. */
export function indexed(favoriteListSummary: FavoriteListSummary | null) {
  const holders = new Map<string, FavoriteListSummaryEntry[]>();
  for (const list of favoriteListSummary?.Result ?? []) {
    for (const id of new Set(list.comparables)) holders.set(id, [...(holders.get(id) ?? []), list]);
  }

  function isInFavorites(id: number | string) {
    const lists = holders.get(String(id)) ?? [];
    return { isInList: lists.length > 0, lists };
  }
  return { favoriteListSummary, isInFavorites };
}

export function withMembership(
  summary: FavoriteListSummary,
  listingId: string,
  belongsIn: Membership,
): FavoriteListSummary {
  const Result = summary.Result.map((list) => {
    const isMember = list.comparables.includes(listingId);
    if ((belongsIn(list.id) ?? isMember) === isMember) return list;
    const comparables = isMember ? list.comparables.filter((id) => id !== listingId) : [...list.comparables, listingId];
    return { ...list, comparables };
  });
  return { ...summary, Result };
}
