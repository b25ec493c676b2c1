import { type Dispatch, type SetStateAction, useEffect, useEffectEvent } from 'react';

interface TimerProps {
  /** Seconds left. */
  time: number;
  setTime: Dispatch<SetStateAction<number>>;
  endTime?: () => void;
}

/** Counts `time` down for as long as it is mounted. Draws nothing. */
export function Timer({ time, setTime, endTime }: TimerProps) {
  const isOver = time <= 0;
  const end = useEffectEvent(() => endTime?.());

  useEffect(() => {
    if (isOver) return void end();
    let lastTick = Date.now();
    const tick = setInterval(() => {
      // More than a second may have passed: the app is suspended while the user looks up the code in another app.
      const passed = Math.max(Math.round((Date.now() - lastTick) / 1000), 1);
      lastTick = Date.now();
      setTime((seconds) => seconds - passed);
    }, 1000);
    return () => clearInterval(tick);
  }, [isOver, setTime]);

  return null;
}
