import { useIsFocused } from '@react-navigation/native';
import { useAnimatedScrollHandler } from 'react-native-reanimated';
import { useScrollContext } from '@/contexts';
import { scrollAnimationHandler } from './scrollAnimationHandler';

/**
 * Lets a screen's main list collapse the header and the speed dial, and fade the bottom tab bar. Pass `scrollHandler`
 * to the list's `onScroll`. A screen with a scroll handler of its own calls `onBeginDrag`, `onScroll` and
 * `onMomentumEnd` from that handler.
 */
export function useScrollAnimation() {
  const { scrollAnimationValues } = useScrollContext();
  const { onBeginDrag, onScroll, onMomentumEnd } = scrollAnimationHandler(scrollAnimationValues, useIsFocused());
  const scrollHandler = useAnimatedScrollHandler({ onBeginDrag, onScroll, onMomentumEnd });

  return { scrollHandler, onBeginDrag, onScroll, onMomentumEnd };
}
