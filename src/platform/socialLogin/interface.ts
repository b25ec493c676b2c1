export interface SocialLogin {
  /** Stays off without an id. */
  start(appId: string): void;
}
