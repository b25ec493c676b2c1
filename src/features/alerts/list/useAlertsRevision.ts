import { useEffect, useState, useSyncExternalStore } from 'react';
import { onForeground } from '@/core/device';
import { alertsRevision, onAlertsChanged } from '../api';

/**
 * Returns a text that changes whenever the user has changed an alert, and whenever the app comes back to the front,
 * since the service may have found matches meanwhile. Requests for alerts take it as their `revision`: when it changes,
 * they are sent again, and the old rows stay until the answer arrives.
 */
export function useAlertsRevision(): string {
  const changes = useSyncExternalStore(onAlertsChanged, alertsRevision);
  const [returns, setReturns] = useState(0);
  useEffect(() => onForeground(() => setReturns((count) => count + 1)), []);
  return `${changes} ${returns}`;
}
