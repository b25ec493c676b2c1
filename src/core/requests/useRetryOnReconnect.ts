import { useEffect, useEffectEvent, useRef } from 'react';
import { onForeground, onReconnect } from '../device/comebacks';
import { useIsInBackgroundTab } from '../navigation/backgroundTab';
import { useDelay } from './useDelay';

/**
 * How long to wait after the app's return. iOS cuts the requests of a suspended app, and they fail only a moment after
 * it.
 */
const SETTLING_MS = 1000;

/**
 * Repeats a read that has failed as soon as the network or the app is back, or in a background tab on the tab's return.
 * `useRequest` and `usePagedRequest` do so already.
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
