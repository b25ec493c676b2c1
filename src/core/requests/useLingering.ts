import { useEffect, useState } from 'react';

const LINGER_MS = 250;

/** A loading flag that stays on a moment longer, so that placeholders do not flash by after a quick answer. */
export function useLingering(isOn: boolean): boolean {
  const [wasOn, setWasOn] = useState(isOn);
  if (isOn && !wasOn) setWasOn(true);

  useEffect(() => {
    if (isOn) return;
    const timer = setTimeout(() => setWasOn(false), LINGER_MS);
    return () => clearTimeout(timer);
  }, [isOn]);

  return isOn || wasOn;
}
