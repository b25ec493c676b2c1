import { use, useEffect, useEffectEvent } from 'react';
import { EnclosingWindow, windowStack } from './OverlayWindow';

/** For the content of a window, which stays mounted until the system has dismissed that window. */
export function useOnGone(onGone: (() => void) | undefined): void {
  const enclosing = use(EnclosingWindow);
  const report = useEffectEvent(() => {
    // The content of a window that is kept for later only pauses.
    if (!enclosing || windowStack.statusOf(enclosing.id) !== 'kept') onGone?.();
  });
  useEffect(() => () => report(), []);
}
