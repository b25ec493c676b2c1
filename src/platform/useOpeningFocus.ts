import { useEffect, useEffectEvent } from 'react';
import { system } from './system';

/** By then Android has given a new window the focus. */
export const WINDOW_FOCUS_MS = 300;

/**
 * Returns the `autoFocus` of the field that a window opens with. Android opens no keyboard for a field whose window does
 * not have the focus yet, so there it is false, and `focus` is called a moment later.
 */
export function useOpeningFocus(focus: () => void): boolean {
  const focusLate = useEffectEvent(focus);

  useEffect(() => {
    if (!system.isAndroid) return;
    const timer = setTimeout(() => focusLate(), WINDOW_FOCUS_MS);
    return () => clearTimeout(timer);
  }, []);

  return !system.isAndroid;
}
