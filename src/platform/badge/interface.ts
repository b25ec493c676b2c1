export interface Badge {
  /** The number on the app's icon; 0 clears it. Never fails. */
  setCount(count: number): void;
}
