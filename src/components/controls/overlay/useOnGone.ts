import { useEffect, useEffectEvent } from 'react';

/** For the content of a window, which stays mounted until the system has dismissed that window. */
export function useOnGone(onGone: (() => void) | undefined): void {
  const report = useEffectEvent(() => onGone?.());
  useEffect(() => () => report(), []);
}
