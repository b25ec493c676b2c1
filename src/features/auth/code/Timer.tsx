import { type Dispatch, type SetStateAction, useEffect, useEffectEvent } from 'react';

interface TimerProps {
  /** Seconds left. */
  time: number;
  setTime: Dispatch<SetStateAction<number>>;
  endTime?: () => void;
}

/** Counts its owner's seconds down for as long as it is mounted. Draws nothing. */
export function Timer({ time, setTime, endTime }: TimerProps) {
  const isOver = time <= 0;
  const end = useEffectEvent(() => endTime?.());

  useEffect(() => {
    if (isOver) return void end();
    const tick = setInterval(() => setTime((seconds) => seconds - 1), 1000);
    return () => clearInterval(tick);
  }, [isOver, setTime]);

  return null;
}
