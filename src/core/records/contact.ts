/** A contact of the user's contact book. */
export interface ContactRecord {
  Id?: number | null;
}
