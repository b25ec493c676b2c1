import { useEffect, useRef } from 'react';
import { useStableHandler } from './useStableHandler';

/**
 * A timer for a component. Starting it again replaces the call that was waiting, and closing the component cancels it.
 */
export function useDelay() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancel = useStableHandler(() => clearTimeout(timer.current));
  const start = useStableHandler((action: () => void, milliseconds: number) => {
    cancel();
    timer.current = setTimeout(action, milliseconds);
  });

  useEffect(() => cancel, [cancel]);

  return { start, cancel };
}
