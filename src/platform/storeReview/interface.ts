export interface StoreReview {
  isAvailable(): Promise<boolean>;
  /** True once the store has taken the request. The store alone decides whether to show its dialog. */
  request(): Promise<boolean>;
}
