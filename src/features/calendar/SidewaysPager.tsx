import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { FLICK_SECONDS, SETTLING } from '@/components';

/** How far a swipe has to go to turn the page. */
const TURNING_DISTANCE = 80;
const SLOP = 12;

interface SidewaysPagerProps {
  page: number;
  onTurn: (direction: 1 | -1) => void;
  /**
   * `isInert` is true during a swipe, and for the pages beside the shown one. Such a page must ignore presses, because
   * releasing the mouse after a swipe would count as a press.
   */
  renderPage: (page: number, isInert: boolean) => ReactNode;
  style: StyleProp<ViewStyle>;
}

/**
 * Shows one page, such as a week, out of an endless row of pages. A swipe turns to the next or the previous page. Only
 * the shown page and its two neighbours are rendered.
 */
export function SidewaysPager({ page, onTurn, renderPage, style }: SidewaysPagerProps) {
  const [width, setWidth] = useState(0);
  const [isSwiping, setIsSwiping] = useState(false);
  const position = useSharedValue(page);

  useEffect(() => {
    if (isSwiping) return;
    position.set(clamp(position.get(), page - 1, page + 1));
    position.set(withTiming(page, SETTLING));
  }, [position, page, isSwiping]);

  function endSwipe(distance: number) {
    if (Math.abs(distance) >= TURNING_DISTANCE) onTurn(distance < 0 ? 1 : -1);
    setIsSwiping(false);
  }

  const swipe = Gesture.Pan()
    .maxPointers(1)
    .activeOffsetX([-SLOP, SLOP])
    .failOffsetY([-SLOP, SLOP])
    .onStart(() => scheduleOnRN(setIsSwiping, true))
    .onUpdate(({ translationX }) => position.set(page - clamp(translationX / width, -1, 1)))
    .onEnd(({ translationX, velocityX }, isComplete) =>
      scheduleOnRN(endSwipe, isComplete ? translationX + velocityX * FLICK_SECONDS : 0),
    );

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={[styles.window, style]}>
        {(width > 0 ? [page - 1, page, page + 1] : [page]).map((index) => (
          <Page key={index} index={index} position={position} width={width} isShown={index === page}>
            {renderPage(index, isSwiping || index !== page)}
          </Page>
        ))}
      </View>
    </GestureDetector>
  );
}

interface PageProps {
  index: number;
  position: SharedValue<number>;
  width: number;
  isShown: boolean;
  children: ReactNode;
}

function Page({ index, position, width, isShown, children }: PageProps) {
  const shift = useAnimatedStyle(() => ({ transform: [{ translateX: (index - position.get()) * width }] }));

  return (
    <Animated.View aria-hidden={!isShown} style={[StyleSheet.absoluteFill, shift]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ window: { overflow: 'hidden' } });
