import { useEffect, useEffectEvent } from 'react';
import { onSignOut } from '@/services/signOutEvent';

/** Runs `forget` at every sign-out, even one caused by a refused token refresh. Nothing is left for the next user. */
export function useOnSignOut(forget: () => unknown): void {
  const handleSignOut = useEffectEvent(forget);

  useEffect(() => onSignOut(() => handleSignOut()), []);
}
