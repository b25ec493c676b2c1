import { useEffect, useState, useSyncExternalStore } from 'react';
import { onForeground } from '@/core/device';
import { alertsRevision, onAlertsChanged } from '../api';

/**
 * Changes whenever the user has changed an alert, and when the app is back: the service may have found matches meanwhile.
 * It is the `revision` of every request for alerts, whose rows stay while they are read again.
 */
export function useAlertsRevision(): string {
  const changes = useSyncExternalStore(onAlertsChanged, alertsRevision);
  const [returns, setReturns] = useState(0);
  useEffect(() => onForeground(() => setReturns((count) => count + 1)), []);
  return `${changes} ${returns}`;
}
