import { useEffect, useState } from 'react';

/** The longest time between the two halves of a double tap. */
const DOUBLE_TAP_MS = 300;

/**
 * Returns false until a screen or window has been shown for a moment. Until then, a tap may be the second half of a
 * double tap on what was there before, so it must do nothing.
 */
export function useIsSettled(isShown: boolean): boolean {
  const [isSettled, setIsSettled] = useState(false);

  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => setIsSettled(true), DOUBLE_TAP_MS);
    return () => {
      clearTimeout(timer);
      setIsSettled(false);
    };
  }, [isShown]);

  return isSettled;
}
