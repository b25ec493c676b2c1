import { use, useEffect, useEffectEvent } from 'react';
import { EnclosingWindow, windowStack } from './OverlayWindow';

/** Calls `onGone` once the window around this component has gone: its content stays mounted until it is dismissed. */
export function useOnGone(onGone: (() => void) | undefined): void {
  const enclosing = use(EnclosingWindow);
  const report = useEffectEvent(() => {
    // The content of a window that is kept for later only pauses.
    if (!enclosing || windowStack.statusOf(enclosing.id) !== 'kept') onGone?.();
  });
  useEffect(() => () => report(), []);
}
