import { useLanguageContext, useUserContext } from '@/contexts';
import { completeSignIn } from '../completeSignIn';
import { type PhoneRegistration, registerAndLogin } from './api';

export const REGISTRATION_FAILED = 'Error during setUserObject (register/login):';

/** Returns a function that finishes a phone sign-in. It resolves to whether the service has handed out a token pair. */
export function useRegistration(success: string) {
  const { language } = useLanguageContext();
  const { fingerPrint, setUser } = useUserContext();

  return async function setUserObject(registration: PhoneRegistration, signal: AbortSignal): Promise<boolean> {
    const tokens = (await registerAndLogin(registration, fingerPrint, language)).token;
    if (!tokens?.accessToken) return false;
    await completeSignIn(tokens, { setUser, signal, success });
    return true;
  };
}
