import { clamp, type DerivedValue, useDerivedValue } from 'react-native-reanimated';
import { useScrollContext } from '@/contexts';

/** How far the header and other elements around the active list have collapsed: 0 is expanded, 1 is collapsed. */
export function useCollapse(): DerivedValue<number> {
  const { height, start, end } = useScrollContext().scrollAnimationValues;

  return useDerivedValue(() => {
    const length = end.get() - start.get();
    if (length <= 0) return height.get() > start.get() ? 1 : 0;
    return clamp((height.get() - start.get()) / length, 0, 1);
  });
}

export function between(expanded: number, collapsed: number, collapse: number): number {
  'worklet';
  return expanded + (collapsed - expanded) * collapse;
}
