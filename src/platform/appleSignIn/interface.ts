import type { Unsubscribe } from '../listeners';

export interface AppleSignInRequest {
  /** iOS: refresh the credential instead of logging in. */
  refresh?: boolean;
  /**
   * Only Android needs this and `redirectUrl`, because it signs in through Apple's web flow. `PlatformHost` must be
   * mounted for that.
   */
  serviceId: string;
  redirectUrl: string;
}

/** Apple sends the name and the e-mail address only at the user's first sign-in. */
export interface AppleCredential {
  identityToken: string;
  /** Apple's id of the user; null on Android. */
  user: string | null;
  email: string | null;
  givenName: string | null;
  familyName: string | null;
}

export interface AppleSignIn {
  /** Null when the user cancels. */
  signIn(request: AppleSignInRequest): Promise<AppleCredential | null>;
  /** Never fires on Android. */
  onCredentialRevoked(listener: () => void): Unsubscribe;
}
