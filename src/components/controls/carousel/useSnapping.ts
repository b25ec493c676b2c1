import { useEffect, useEffectEvent, useState } from 'react';
import type { ViewProps } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { clamp, useAnimatedReaction, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLanguageContext } from '@/contexts';
import { FLICK_SECONDS, SETTLING } from '../../styles/swipes';

/** How far a drag must go sideways before the row takes it from a vertical list or a button. */
const SLOP = 10;

interface Snapping {
  count: number;
  /** The distance from the start of one item to the start of the next. */
  interval: number;
  /** The item shown at first. When this changes, the row moves to the new item. */
  startIndex?: number;
  /** The greatest offset of the row, if the row stops before its last item reaches the left edge. */
  lastOffset?: number;
}

/** A row that follows the finger on the UI thread and settles on an item. */
export function useSnapping({ count, interval, startIndex = 0, lastOffset }: Snapping) {
  const { locale } = useLanguageContext().t;
  const end = Math.max(0, lastOffset ?? (count - 1) * interval);
  const offset = useSharedValue(clamp(startIndex * interval, 0, end));
  const offsetAtGrab = useSharedValue(0);
  const [index, setIndex] = useState(startIndex);

  function settleOn(item: number) {
    'worklet';
    offset.set(withTiming(clamp(item * interval, 0, end), SETTLING));
  }

  const showStart = useEffectEvent(() => settleOn(startIndex));
  useEffect(() => showStart(), [startIndex]);
  const refit = useEffectEvent(() => offset.set(clamp(index * interval, 0, end)));
  useEffect(() => refit(), [interval, end]);

  useAnimatedReaction(
    () => Math.round(offset.get() / interval),
    (nearest, previous) => {
      if (nearest !== previous) scheduleOnRN(setIndex, nearest);
    },
  );

  const gesture = Gesture.Pan()
    .maxPointers(1)
    .activeOffsetX([-SLOP, SLOP])
    .failOffsetY([-2 * SLOP, 2 * SLOP])
    .onStart(() => {
      offsetAtGrab.set(offset.get());
    })
    .onUpdate(({ translationX }) => offset.set(clamp(offsetAtGrab.get() - translationX, 0, end)))
    .onEnd(({ velocityX }) => {
      const position = offset.get() / interval;
      const flung = position - (velocityX * FLICK_SECONDS) / interval;
      const isAtEnd = offset.get() >= end;
      settleOn(isAtEnd ? count : clamp(Math.round(flung), Math.floor(position), Math.ceil(position)));
    });

  const rowStyle = useAnimatedStyle(() => ({ transform: [{ translateX: -offset.get() }] }));

  const screenReaderProps: ViewProps = {
    // iOS would call them by their English names.
    accessibilityActions: [
      { name: 'increment', label: locale.next },
      { name: 'decrement', label: locale.previous },
    ],
    onAccessibilityAction: ({ nativeEvent }) => settleOn(index + (nativeEvent.actionName === 'increment' ? 1 : -1)),
  };

  return { offset, index, gesture, rowStyle, screenReaderProps };
}

export type SnappingRow = ReturnType<typeof useSnapping>;
