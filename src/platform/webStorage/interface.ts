/** The data that pages have stored in the app's web views. */
export interface WebStorage {
  /** Empties the local storage and the databases of an address's origin. It takes a moment, and never fails. */
  clear(address: string): void;
}
