import { useEffect, useEffectEvent } from 'react';
import { onSignOut } from '@/services/signOutEvent';

/** Runs `forget` at every sign-out, even one caused by a refused token refresh, to clear the user's data. */
export function useOnSignOut(forget: () => unknown): void {
  const handleSignOut = useEffectEvent(forget);

  useEffect(() => onSignOut(() => handleSignOut()), []);
}
