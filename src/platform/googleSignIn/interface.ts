export interface GoogleSignIn {
  /** Stays off without the client ids of its system; `signIn` then rejects. */
  configure(clientIds: { webClientId: string; iosClientId?: string }): void;
  /** The account's ID token, or null when the user cancels. */
  signIn(): Promise<string | null>;
  /** Does nothing without an earlier sign-in. */
  signOut(): Promise<void>;
}
