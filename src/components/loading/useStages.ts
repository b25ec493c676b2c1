import { useEffect, useEffectEvent, useState } from 'react';
import { type StageKind, stageAt, stageCount } from './stages';

const DEFAULT_PERIOD_MS = 2000;
export const FILL_DELAY_MS = 1000;
export const FILL_MS = 500;

/**
 * Moves through the stages of a loading animation by time alone. The first stage lasts twice as long as the others, and
 * the last one is reached at `totalMs`. `onEnd` is called once the last stage's bar has filled.
 */
export function useStages(kind: StageKind, totalMs: number | undefined, onEnd?: () => void) {
  const count = stageCount(kind);
  const period = totalMs ? totalMs / count : DEFAULT_PERIOD_MS;
  const [ticks, setTicks] = useState(0);
  const isLast = ticks >= count;
  const reportEnd = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (isLast) {
      const timer = setTimeout(reportEnd, FILL_DELAY_MS + FILL_MS);
      return () => clearTimeout(timer);
    }
    const timer = setInterval(() => setTicks((past) => past + 1), period);
    return () => clearInterval(timer);
  }, [isLast, period]);

  const index = Math.max(0, Math.min(ticks, count) - 1);
  return { index, ...stageAt(kind, index) };
}
