/** The answer of `listingDetail`. */
export interface ComparableDetailRecord {
  TavorinId?: number | string;
  Lat?: number;
  Lon?: number;
}
