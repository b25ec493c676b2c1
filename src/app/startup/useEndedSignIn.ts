import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useLanguageContext } from '@/contexts';
import { onSignInEnded } from '@/core/http';
import { showMessage } from '@/core/messages';
import { signOut } from '@/services/signOut';

/**
 * When the service has ended the sign-in, signs the user out and tells them so. At a launch, the message waits until
 * the user's language is known. Returns a function that does the same, for code that finds out by itself that the
 * sign-in has ended.
 */
export function useEndedSignIn(hasStarted: boolean): () => Promise<void> {
  const { t } = useLanguageContext();
  const [isUntold, setIsUntold] = useState(false);

  const end = useCallback(() => {
    setIsUntold(true);
    return signOut();
  }, []);
  // Listen even before the user's record is loaded. The push platform still links this device to the user of the last
  // launch, and only a sign-out removes that link.
  useEffect(() => onSignInEnded(() => void end()), [end]);

  const tell = useEffectEvent(() => {
    showMessage({ message: t.locale.sign_in_ended, type: 'warning' });
    setIsUntold(false);
  });
  useEffect(() => {
    if (isUntold && hasStarted) tell();
  }, [isUntold, hasStarted]);

  return end;
}
