export interface StoreReview {
  isAvailable(): Promise<boolean>;
  /** Returns true once the store has accepted the request. The store alone decides whether to show its dialog. */
  request(): Promise<boolean>;
}
