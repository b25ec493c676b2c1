import { use, useEffect, useEffectEvent } from 'react';
import { EnclosingWindow, windowStack } from './OverlayWindow';

/** For the content of a window, which stays mounted until the system has dismissed that window. */
export function useOnGone(onGone: (() => void) | undefined): void {
  const enclosing = use(EnclosingWindow);
  const report = useEffectEvent(() => {
    // A refused window is unmounted too, but only to be tried again.
    if (!enclosing || !windowStack.isRefused(enclosing.id)) onGone?.();
  });
  useEffect(() => () => report(), []);
}
