import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { clamp, type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useThemeContext } from '@/contexts';
import { adjustableProps } from './adjustableProps';
import type { Stops } from './stops';

export const MARKER_SIZE = 28;
export const SLIDER_HEIGHT = 48;

/** A screen reader's swipe moves the thumb by at least this share of the track. */
const READER_STEP = 0.05;

interface SliderMarkerProps {
  label: string;
  valueText: string;
  stops: Stops;
  /** The distance between two stops, in points. */
  pitch: number;
  /** The stop of the current value. `lowest` and `highest` are the limits within which the thumb can move. */
  index: number;
  lowest: number;
  highest: number;
  /** The stop at which the thumb is drawn. During a drag it changes before `index` does. */
  position: SharedValue<number>;
  isOnTop: boolean;
  onMove: (index: number) => void;
}

/** A thumb of the slider. It follows the finger on the UI thread and reports each stop that it reaches. */
export function SliderMarker({
  label,
  valueText,
  stops,
  pitch,
  index,
  lowest,
  highest,
  position,
  isOnTop,
  onMove,
}: SliderMarkerProps) {
  const { colors } = useThemeContext();
  const grab = useSharedValue<{ index: number; x: number } | null>(null);

  useEffect(() => {
    if (!grab.get()) position.set(index);
  }, [index, grab, position]);

  const pan = Gesture.Pan()
    .activeOffsetX([-2, 2])
    .failOffsetY([-12, 12])
    .onBegin((event) => grab.set({ index: position.get(), x: event.absoluteX }))
    .onUpdate((event) => {
      const start = grab.get();
      if (!start || pitch <= 0) return;
      const reached = clamp(Math.round(start.index + (event.absoluteX - start.x) / pitch), lowest, highest);
      if (reached === position.get()) return;
      position.set(reached);
      scheduleOnRN(onMove, reached);
    })
    .onFinalize(() => grab.set(null));

  const placement = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() * pitch }] }));

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <Animated.View
        {...adjustableProps((direction) => {
          const step = Math.ceil(stops.lastIndex * READER_STEP);
          onMove(clamp(index + direction * step, lowest, highest));
        })}
        aria-label={label}
        aria-valuemin={stops.valueAt(0)}
        aria-valuemax={stops.valueAt(stops.lastIndex)}
        aria-valuenow={stops.valueAt(index)}
        aria-valuetext={valueText}
        style={[styles.touchArea, isOnTop && styles.onTop, placement]}
      >
        <Animated.View style={[styles.marker, { backgroundColor: colors.tavorinBlue }]} />
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  touchArea: {
    position: 'absolute',
    left: (MARKER_SIZE - SLIDER_HEIGHT) / 2,
    width: SLIDER_HEIGHT,
    height: SLIDER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    cursor: 'pointer',
  },
  onTop: { zIndex: 1 },
  marker: { width: MARKER_SIZE, height: MARKER_SIZE, borderRadius: MARKER_SIZE / 2 },
});
