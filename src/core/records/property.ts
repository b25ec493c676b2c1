/** A property as the service stores it. */
export interface PropertyRecord {
  Id: number;
}
