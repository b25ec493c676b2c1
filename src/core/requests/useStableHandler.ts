import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * Like `useEffectEvent`, but the function may be passed on. It stays the same function, and always runs the latest
 * render's code.
 */
export function useStableHandler<Args extends unknown[], Result>(handler: (...args: Args) => Result) {
  const latest = useRef(handler);
  useInsertionEffect(() => {
    latest.current = handler;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
