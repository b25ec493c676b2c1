export interface GoogleSignIn {
  /** Without the client ids for the system in use, the sign-in stays off and `signIn` rejects. */
  configure(clientIds: { webClientId: string; iosClientId?: string }): void;
  /** The account's ID token, or null when the user cancels. */
  signIn(): Promise<string | null>;
  /** Does nothing if nobody has signed in. */
  signOut(): Promise<void>;
}
