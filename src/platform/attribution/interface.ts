export interface Attribution {
  /** Always uses the production environment of the attribution service. Stays off without a token. */
  start(appToken: string): void;
  trackEvent(eventToken: string): void;
  stop(): void;
}
