import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useLanguageContext } from '@/contexts';
import { onSignInEnded } from '@/core/http';
import { showMessage } from '@/core/messages';
import { signOut } from '@/services/signOut';

/**
 * Signs out when the service has ended the sign-in, and tells the user: at a launch, once their language is known. Gives
 * the same for whoever else learns of such an end.
 */
export function useEndedSignIn(hasStarted: boolean): () => Promise<void> {
  const { t } = useLanguageContext();
  const [isUntold, setIsUntold] = useState(false);

  const end = useCallback(() => {
    setIsUntold(true);
    return signOut();
  }, []);
  // Also before the user's record is there: the push platform still knows the device as theirs from the last launch.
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
