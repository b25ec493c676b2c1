import { useEffect, useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { settings } from '@/core/settings';
import { appleSignIn } from '@/platform/appleSignIn';
import { googleSignIn } from '@/platform/googleSignIn';
import { system } from '@/platform/system';
import { completeSignIn } from '../completeSignIn';
import type { Attempt } from '../useAttempt';
import { type ExternalLoginRequest, verifyExternalLogin } from './api';
import { appleProfileOf } from './appleProfile';

/** A screen's form and its cards share one attempt, so that each locks the other. */
export type SignInAttempt = Attempt<'form' | 'google' | 'apple'>;

/** Signing in with Google or Apple. A provider shows its own troubles, so failures are only logged. */
export function useProviderSignIn(attempt: SignInAttempt) {
  const { t, language } = useLanguageContext();
  const { setUser } = useUserContext();
  const [asksAppleAgain, setAsksAppleAgain] = useState(false);

  useEffect(() => appleSignIn.onCredentialRevoked(() => setAsksAppleAgain(true)), []);

  function signInWith(providerName: string, request: ExternalLoginRequest) {
    return verifyExternalLogin(request, language)
      .then((answer) =>
        answer?.accessToken ? completeSignIn(answer, setUser, `${providerName} login successful`) : undefined,
      )
      .catch((error: unknown) => console.error(`Error verifying ${providerName} login with backend:`, error));
  }

  async function withGoogle() {
    const token = await googleSignIn.signIn();
    if (token) await signInWith('Google', { provider: 'google', token });
  }

  async function withApple() {
    const credential = await appleSignIn.signIn({
      refresh: asksAppleAgain,
      serviceId: settings.appleServiceId,
      redirectUrl: `${settings.websiteUrl}/tr/signin`,
    });
    if (!credential) return;

    const profile = await appleProfileOf(credential);
    setAsksAppleAgain(system.isIOS && !profile);
    if (!profile) return showMessage({ message: t.locale.a_user_error, type: 'default' });

    const token = credential.identityToken;
    const providerName = system.isIOS ? 'Apple' : 'Apple (Android)';
    await signInWith(providerName, { provider: 'apple', token, ...profile, language: language.value });
  }

  return {
    onGoogleLogin: () =>
      attempt.start('google', withGoogle, { onError: (error) => console.error('Google Sign-In error:', error) }),
    handleAppleLogin: () =>
      attempt.start('apple', withApple, {
        onError: (error) => system.isAndroid && console.error('Apple Sign-In (Android) error:', error),
      }),
  };
}
