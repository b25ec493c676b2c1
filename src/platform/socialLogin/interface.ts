export interface SocialLogin {
  /** The social login stays off without an id. */
  start(appId: string): void;
}
