/** The answer of `listingDetail`. */
export interface ComparableDetailRecord {
  TavorinId?: number | string;
  Lat?: number;
  Lon?: number;
}

/** A row of the comparable and investment searches. */
export interface ComparableRecord {
  TavorinId: number | string;
}
