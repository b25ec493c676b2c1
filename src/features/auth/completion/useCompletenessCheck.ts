import { useEffect } from 'react';
import { useUserContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import { isAccountIncomplete } from './accountCompletion';

/** How long to wait until the sign-in screens have slid away. */
const DELAY_MS = 300;

/** For the home screen: sends the user to `CompleteAccount` whenever their record arrives incomplete. */
export function useCompletenessCheck(): void {
  const { user } = useUserContext();

  useEffect(() => {
    if (!user || !isAccountIncomplete(user.information)) return;
    const timer = setTimeout(() => navigate('CompleteAccount'), DELAY_MS);
    return () => clearTimeout(timer);
  }, [user]);
}
