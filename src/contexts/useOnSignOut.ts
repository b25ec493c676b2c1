import { useEffect, useEffectEvent } from 'react';
import { onSignOut } from '@/services/signOutEvent';

/** Runs `forget` at every sign-out, even after a refused token refresh, so that nothing is left for the next user. */
export function useOnSignOut(forget: () => unknown): void {
  const handleSignOut = useEffectEvent(forget);

  useEffect(() => onSignOut(() => handleSignOut()), []);
}
