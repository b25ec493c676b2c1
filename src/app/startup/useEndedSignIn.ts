import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useLanguageContext } from '@/contexts';
import { onSignInEnded } from '@/core/http';
import { showMessage } from '@/core/messages';
import { signOut } from '@/services/signOut';

/**
 * Signs out when the service has ended the sign-in, and tells the user: at a launch, once their language is known.
 * Returns a function that does the same, for code that learns of such an end by itself.
 */
export function useEndedSignIn(hasStarted: boolean): () => Promise<void> {
  const { t } = useLanguageContext();
  const [isUntold, setIsUntold] = useState(false);

  const end = useCallback(() => {
    setIsUntold(true);
    return signOut();
  }, []);
  // Listens before the user's record is there, too: the push platform knows the device as theirs since the last launch.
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
