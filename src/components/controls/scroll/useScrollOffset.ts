import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { useScrollAnimation } from './useScrollAnimation';

/**
 * Like `useScrollAnimation`, for a page whose own header follows its scrolling. Such a header can't use the position in
 * the scroll context, which returns to 0 whenever another screen has been in front.
 */
export function useScrollOffset() {
  const offset = useSharedValue(0);
  const { onBeginDrag, onScroll, onMomentumEnd } = useScrollAnimation();

  const scrollHandler = useAnimatedScrollHandler({
    onBeginDrag,
    onMomentumEnd,
    onScroll: (event) => {
      offset.set(event.contentOffset.y);
      onScroll(event);
    },
  });

  return { offset, scrollHandler };
}
