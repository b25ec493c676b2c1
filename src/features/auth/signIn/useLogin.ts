import { useLanguageContext, useUserContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import { phoneChannel } from '../code/channels';
import { completeSignIn } from '../completeSignIn';
import { failureHandler } from '../failures';
import { sendFirstCode } from '../phoneSignIn/api';
import type { SignInAttempt } from '../providers/useProviderSignIn';
import { login } from './api';

/** The two ways of signing in that start from the form. */
export function useLogin(attempt: SignInAttempt) {
  const { t, language } = useLanguageContext();
  const { setUser } = useUserContext();

  async function signIn(email: string, password: string) {
    const answer = await login(email, password, language);
    if (answer?.token) await completeSignIn(answer.token, setUser, 'Login successful');
    return answer;
  }

  function onLoginWithEmail(email: string, password: string) {
    attempt.start('form', () => signIn(email, password), {
      onAnswer(answer) {
        if (!answer?.verificationToken || answer.token) return;
        const { phone, verificationToken } = answer;
        navigate('Verification', { email: answer.email ?? email, phone, verificationToken });
      },
      onError: failureHandler(t, 'Error during email login:', 'wrong_password_or_user'),
    });
  }

  function onLoginWithPhone(phone: string) {
    attempt.start('form', () => sendFirstCode(phoneChannel, phone, language), {
      onAnswer(verificationToken) {
        if (verificationToken) navigate('VerificationMobile', { phone, verificationToken });
      },
      onError: failureHandler(t, 'Error sending code for mobile login:', 'error'),
    });
  }

  return { onLoginWithEmail, onLoginWithPhone };
}
