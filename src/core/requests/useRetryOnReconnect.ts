import { useEffect, useEffectEvent } from 'react';
import { onReconnect } from '../device/comebacks';

/** Repeats a read that has failed as soon as the network is back. `useRequest` and `usePagedRequest` do so already. */
export function useRetryOnReconnect(hasFailed: boolean, retry: () => unknown): void {
  const retryNow = useEffectEvent(retry);
  useEffect(() => (hasFailed ? onReconnect(() => void retryNow()) : undefined), [hasFailed]);
}
