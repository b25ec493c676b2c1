import { useEffect } from 'react';
import { cancelAnimation, makeMutable, type SharedValue, withRepeat, withTiming } from 'react-native-reanimated';

const START = -400;
const END = 800;

const offset = makeMutable(START);
let bars = 0;

/** Returns the position of the light stripe on all skeleton bars. It only moves while at least one bar shows. */
export function useSweep(): SharedValue<number> {
  useEffect(() => {
    if (bars === 0) offset.set(withRepeat(withTiming(END, { duration: 1800 }), -1));
    bars += 1;
    return () => {
      bars -= 1;
      if (bars > 0) return;
      cancelAnimation(offset);
      offset.set(START);
    };
  }, []);

  return offset;
}
