import { useState, useSyncExternalStore } from 'react';
import { useComebackRead, useUserContext } from '@/contexts';
import { alertsRevision, onAlertsChanged } from '../api';

/**
 * Returns a text that changes whenever the user has changed an alert, and when the app comes back after some minutes,
 * since the service may have found matches meanwhile. Requests for alerts take it as their `revision`: when it changes,
 * they are sent again, and the old rows stay until the answer arrives.
 */
export function useAlertsRevision(): string {
  const changes = useSyncExternalStore(onAlertsChanged, alertsRevision);
  const [returns, setReturns] = useState(0);
  useComebackRead(useUserContext().user?.information.id.value, async () => {
    setReturns(returns + 1);
    return true;
  });
  return `${changes} ${returns}`;
}
