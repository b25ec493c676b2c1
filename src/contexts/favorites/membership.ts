import type { FavoriteListSummary } from '@/core/records/favorite';

/** For a list's id: whether the listing belongs in it, or nothing to leave that list alone. */
export type Membership = (listId: number) => boolean | undefined;

/** A summary, with the look-up that every listing card asks. */
export function indexed(favoriteListSummary: FavoriteListSummary | null) {
  const ids = new Set(favoriteListSummary?.Result.flatMap(({ comparables }) => comparables));
  return { favoriteListSummary, isInFavorites: (id: number | string) => ({ isInList: ids.has(String(id)) }) };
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
