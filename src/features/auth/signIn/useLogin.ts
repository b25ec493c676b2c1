/*
 * Runs the form's sign-ins on the attempt that the provider cards share. With a password, the
 * answer either completes the sign-in or leads to the `Verification` screen; with a phone number,
 * a code is sent first and `VerificationMobile` takes over.
 */
import { useLanguageContext, useUserContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import { confirmWrite } from '@/core/requests';
import { phoneChannel } from '../code/channels';
import { completeSignIn, NO_TOKENS } from '../completeSignIn';
import { signInReport } from '../failures';
import { sendFirstCode } from '../phoneSignIn/api';
import type { SignInAttempt } from '../providers/useProviderSignIn';
import { login } from './api';

/** The two ways of signing in that start from the form. */
export function useLogin(attempt: SignInAttempt) {
  const { t, language } = useLanguageContext();
  const { setUser } = useUserContext();

  async function signIn(email: string, password: string, signal: AbortSignal) {
    const answer = await confirmWrite(login(email, password, language));
    // `token` wins if the answer has both. With only a `verificationToken` nothing is completed
    // here, and the returned answer lets `leadOn` open the second step. With neither, the attempt
    // fails.
    if (answer.token) await completeSignIn(answer.token, { setUser, signal, success: 'Login successful' });
    else if (!answer.verificationToken) throw new Error(NO_TOKENS);
    return answer;
  }

  function onLoginWithEmail(email: string, password: string) {
    void attempt.run((signal) => signIn(email, password, signal), {
      name: 'form',
      ...signInReport(t, 'Error during email login:', 'wrong_password_or_user'),
      leadOn(answer) {
        if (!answer.verificationToken || answer.token) return;
        const { phone, verificationToken } = answer;
        // The address in the answer is preferred to the typed one. Without a `phone`, the next
        // screen uses e-mail alone.
        navigate('Verification', { email: answer.email ?? email, phone, verificationToken });
      },
    });
  }

  function onLoginWithPhone(phone: string) {
    void attempt.run(() => sendFirstCode(phoneChannel, phone, language), {
      name: 'form',
      ...signInReport(t, 'Error sending code for mobile login:'),
      leadOn: (verificationToken) => navigate('VerificationMobile', { phone, verificationToken }),
    });
  }

  return { onLoginWithEmail, onLoginWithPhone };
}
