import { useEffect, useEffectEvent, useRef } from 'react';
import { onReconnect } from '../device/comebacks';
import { useIsInBackgroundTab } from '../navigation/backgroundTab';

/**
 * Repeats a read that has failed as soon as the network is back, or in a background tab on the tab's return.
 * `useRequest` and `usePagedRequest` do so already.
 */
export function useRetryOnReconnect(hasFailed: boolean, retry: () => unknown): void {
  const isInBackground = useIsInBackgroundTab();
  const isOwed = useRef(false);

  const retryOrOwe = useEffectEvent(() => {
    isOwed.current = isInBackground;
    if (hasFailed && !isInBackground) void retry();
  });

  useEffect(() => (hasFailed ? onReconnect(() => retryOrOwe()) : undefined), [hasFailed]);
  useEffect(() => {
    if (isOwed.current && !isInBackground) retryOrOwe();
  }, [isInBackground]);
}
