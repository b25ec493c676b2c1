export interface PerformanceMonitor {
  /** Stays off without a key. */
  start(apiKey: string): void;
}
