import { AppleAuthenticationScope, addRevokeListener, refreshAsync, signInAsync } from 'expo-apple-authentication';
import { system } from '../system';
import { signInThroughWeb } from './AppleWebSignIn';
import type { AppleCredential, AppleSignIn } from './interface';

/** The user who signed in last. Refreshing a credential needs this id. */
let lastUser: string | undefined;

const isCancellation = (error: unknown) =>
  error instanceof Error && 'code' in error && error.code === 'ERR_REQUEST_CANCELED';

async function signInNatively(refresh?: boolean): Promise<AppleCredential | null> {
  const requestedScopes = [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL];
  try {
    const { identityToken, user, email, fullName } = await (refresh && lastUser
      ? refreshAsync({ user: lastUser, requestedScopes })
      : signInAsync({ requestedScopes }));
    if (!identityToken) throw new Error('Apple gave no identity token');
    lastUser = user;
    return {
      identityToken,
      user,
      email,
      givenName: fullName?.givenName ?? null,
      familyName: fullName?.familyName ?? null,
    };
  } catch (error) {
    if (isCancellation(error)) return null;
    throw error;
  }
}

export const appleSignIn: AppleSignIn = {
  signIn: (request) => (system.isIOS ? signInNatively(request.refresh) : signInThroughWeb(request)),
  onCredentialRevoked(listener) {
    const subscription = system.isIOS ? addRevokeListener(listener) : undefined;
    return () => subscription?.remove();
  },
};
