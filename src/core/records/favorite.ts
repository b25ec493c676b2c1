/** A listing that can be put into a favourite list. */
export interface FavoriteCandidate {
  TavorinId?: number | string;
}
