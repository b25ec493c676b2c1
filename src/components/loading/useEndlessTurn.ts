import { useEffect } from 'react';
import {
  cancelAnimation,
  type SharedValue,
  useSharedValue,
  type WithTimingConfig,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/** An angle that runs from 0 to 360 degrees over and over, on the UI thread. `timing` must keep its identity. */
export function useEndlessTurn(timing: WithTimingConfig): SharedValue<number> {
  const angle = useSharedValue(0);

  useEffect(() => {
    angle.set(0);
    angle.set(withRepeat(withTiming(360, timing), -1));
    return () => cancelAnimation(angle);
  }, [angle, timing]);

  return angle;
}
