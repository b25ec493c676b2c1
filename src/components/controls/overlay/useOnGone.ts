import { use, useEffect, useEffectEvent } from 'react';
import { EnclosingWindow, windowStack } from './OverlayWindow';

/** Calls `onGone` when this component unmounts. In a closing window, this happens after the window's dismissal. */
export function useOnGone(onGone: (() => void) | undefined): void {
  const enclosing = use(EnclosingWindow);
  const report = useEffectEvent(() => {
    // A window that is set aside for later has not closed, even if its content unmounts.
    if (!enclosing || windowStack.statusOf(enclosing.id) !== 'kept') onGone?.();
  });
  useEffect(() => () => report(), []);
}
