import { useCallback, useInsertionEffect, useRef } from 'react';

/** Like `useEffectEvent`, for a function that is handed out: one identity, always the latest render's code. */
export function useStableHandler<Args extends unknown[], Result>(handler: (...args: Args) => Result) {
  const latest = useRef(handler);
  useInsertionEffect(() => {
    latest.current = handler;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
