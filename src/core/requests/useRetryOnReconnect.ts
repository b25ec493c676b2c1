import { useEffect, useEffectEvent, useRef } from 'react';
import { onForeground, onReconnect } from '../device/comebacks';
import { useIsInBackgroundTab } from '../navigation/backgroundTab';
import { useDelay } from './useDelay';

/**
 * How long to wait after the app's return. iOS cuts the requests of a suspended app, but they fail only a moment after
 * the app has returned.
 */
const SETTLING_MS = 1000;

/**
 * Repeats a failed read as soon as the network or the app is back. In a background tab, the read waits until the user
 * returns to the tab. `useRequest` and `usePagedRequest` do all this already.
 */
export function useRetryOnReconnect(hasFailed: boolean, retry: () => unknown): void {
  const isInBackground = useIsInBackgroundTab();
  const isOwed = useRef(false);
  const settling = useDelay();

  const retryOrOwe = useEffectEvent(() => {
    isOwed.current = isInBackground;
    if (hasFailed && !isInBackground) void retry();
  });

  useEffect(() => (hasFailed ? onReconnect(() => retryOrOwe()) : undefined), [hasFailed]);
  useEffect(() => onForeground(() => settling.start(() => retryOrOwe(), SETTLING_MS)), [settling]);
  useEffect(() => {
    if (isOwed.current && !isInBackground) retryOrOwe();
  }, [isInBackground]);
}
