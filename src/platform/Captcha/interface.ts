/** An invisible captcha. The challenge runs while the component is mounted: unmount it on any of the callbacks. */
export interface CaptchaProps {
  siteKey: string;
  /** An address on the site that the key was issued for. */
  baseUrl: string;
  language: string;
  onVerify(token: string): void;
  /** The challenge ran out or could not be loaded, or the build has no site key. */
  onExpire(): void;
  /** The user backed out of a puzzle. */
  onClose(): void;
}
