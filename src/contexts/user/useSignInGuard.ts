import { useEffect, useEffectEvent } from 'react';
import { useReplaceScreen } from '@/core/navigation';
import { useUserContext } from './UserContext';

/** For a screen that is only for signed-in users: anyone else gets the sign-in screen in its place. */
export function useSignInGuard(): void {
  const { isLogin } = useUserContext();
  const replaceScreen = useReplaceScreen();
  const showSignIn = useEffectEvent(() => replaceScreen('Login'));

  useEffect(() => {
    if (!isLogin) showSignIn();
  }, [isLogin]);
}
