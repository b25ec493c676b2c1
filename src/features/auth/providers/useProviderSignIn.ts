import { useEffect, useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { attempt as attemptStep, confirmWrite, type Write } from '@/core/requests';
import { settings } from '@/core/settings';
import { appleSignIn } from '@/platform/appleSignIn';
import { googleSignIn } from '@/platform/googleSignIn';
import { system } from '@/platform/system';
import { completeSignIn, NO_TOKENS } from '../completeSignIn';
import { signInReport } from '../failures';
import { type ExternalLoginRequest, verifyExternalLogin } from './api';
import { appleProfileOf } from './appleProfile';

/** Runs the sign-ins of a screen's form and provider cards, which are all disabled while one of them signs in. */
export type SignInAttempt = Write<'form' | 'google' | 'apple'>;

/** Signing in with Google or Apple. On iOS, Apple's own sheet tells the user of its errors, so the app does not. */
export function useProviderSignIn(attempt: SignInAttempt) {
  const { t, language } = useLanguageContext();
  const { setUser } = useUserContext();
  const [asksAppleAgain, setAsksAppleAgain] = useState(false);

  useEffect(() => appleSignIn.onCredentialRevoked(() => setAsksAppleAgain(true)), []);

  function signInWith(providerName: string, request: ExternalLoginRequest, signal: AbortSignal) {
    async function verify() {
      const answer = await confirmWrite(verifyExternalLogin(request, language));
      if (!answer.accessToken) throw new Error(NO_TOKENS);
      return completeSignIn(answer, { setUser, signal, success: `${providerName} login successful` });
    }
    const report = signInReport(t, `Error verifying ${providerName} login with backend:`);
    return attemptStep(verify, report, () => !signal.aborted);
  }

  async function withGoogle(signal: AbortSignal) {
    const token = await googleSignIn.signIn();
    if (!token) return;
    const outcome = await signInWith('Google', { provider: 'google', token }, signal);
    // After a failed sign-in, forget the Google account. Or else Android would use it again, without asking.
    if (!outcome.isDone || !outcome.answer) await googleSignIn.signOut().catch(console.warn);
  }

  async function withApple(signal: AbortSignal) {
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
    await signInWith(providerName, { provider: 'apple', token, ...profile, language: language.value }, signal);
  }

  return {
    onGoogleLogin: () => attempt.run(withGoogle, { name: 'google', ...signInReport(t, 'Google Sign-In error:') }),
    handleAppleLogin: () =>
      attempt.run(withApple, {
        name: 'apple',
        ...(system.isAndroid && signInReport(t, 'Apple Sign-In (Android) error:')),
      }),
  };
}
