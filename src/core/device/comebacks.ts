import { AppState } from 'react-native';
import { connectivity } from '@/platform/connectivity';
import type { Unsubscribe } from '@/platform/listeners';

/** Calls the listener each time the network comes back after a loss. */
export function onReconnect(listener: () => void): Unsubscribe {
  let wasConnected = true;
  return connectivity.subscribe((report) => {
    const isBack = report === true && !wasConnected;
    wasConnected = report === true;
    if (isBack) listener();
  });
}

/** Calls the listener each time the app leaves the foreground. Save unsaved work then: the system may end the app. */
export function onInactive(listener: () => void): Unsubscribe {
  // iOS reports "inactive" and then "background", Android only "background". Either way the listener is called once.
  let wasActive = true;
  const subscription = AppState.addEventListener('change', (state) => {
    if (wasActive && state !== 'active') listener();
    wasActive = state === 'active';
  });
  return () => subscription.remove();
}

/** Calls the listener each time the app returns to the foreground. */
export function onForeground(listener: () => void): Unsubscribe {
  const subscription = AppState.addEventListener('change', (state) => state === 'active' && listener());
  return () => subscription.remove();
}
