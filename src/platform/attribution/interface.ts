export interface Attribution {
  /** Starts in the production environment. Stays off without a token. */
  start(appToken: string): void;
  trackEvent(eventToken: string): void;
  stop(): void;
}
