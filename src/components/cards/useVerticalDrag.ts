import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

const VERTICAL_LIMIT = 20;

const heightOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches[0]?.pageY ?? 0;

/** `isVerticalDrag` turns true when a finger moves too far up or down for a swipe, and false when the touch ends. */
export function useVerticalDrag() {
  const start = useRef(0);
  const [isVerticalDrag, setIsVerticalDrag] = useState(false);
  const end = () => setIsVerticalDrag(false);

  const touchHandlers = {
    onTouchStart(event: GestureResponderEvent) {
      start.current = heightOf(event);
    },
    onTouchMove(event: GestureResponderEvent) {
      if (Math.abs(heightOf(event) - start.current) > VERTICAL_LIMIT) setIsVerticalDrag(true);
    },
    onTouchEnd: end,
    onTouchCancel: end,
  };
  return { isVerticalDrag, touchHandlers };
}
