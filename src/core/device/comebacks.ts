import { AppState } from 'react-native';
import { connectivity } from '@/platform/connectivity';
import type { Unsubscribe } from '@/platform/listeners';

/** Tells each time the network is back after it was gone. */
export function onReconnect(listener: () => void): Unsubscribe {
  let wasConnected = true;
  return connectivity.subscribe((report) => {
    const isBack = report === true && !wasConnected;
    wasConnected = report === true;
    if (isBack) listener();
  });
}

/** Tells each time the app leaves the foreground, where the system may end it. */
export function onInactive(listener: () => void): Unsubscribe {
  // iOS goes to the background by way of "inactive", Android goes there directly: either is one departure.
  let wasActive = true;
  const subscription = AppState.addEventListener('change', (state) => {
    if (wasActive && state !== 'active') listener();
    wasActive = state === 'active';
  });
  return () => subscription.remove();
}

/** Tells each time the app returns to the foreground. */
export function onForeground(listener: () => void): Unsubscribe {
  const subscription = AppState.addEventListener('change', (state) => state === 'active' && listener());
  return () => subscription.remove();
}
