import { useEffect } from 'react';
import { type LayoutRectangle, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { standardEasing } from '../styles/motion';

const INSET = 5.5;
const UNMEASURED_WIDTH = 71;
const SLIDE = { duration: 250, easing: standardEasing };

/** The line under the selected tab. It slides to `frame`, or stays where it is if there is none. */
export function TabUnderline({ frame, color }: { frame?: LayoutRectangle; color: string }) {
  const width = useSharedValue(UNMEASURED_WIDTH);
  const offset = useSharedValue(0);

  useEffect(() => {
    if (!frame) return;
    width.set(withTiming(frame.width - 2 * INSET, SLIDE));
    offset.set(withTiming(frame.x, SLIDE));
  }, [frame, width, offset]);

  const place = useAnimatedStyle(() => ({ width: width.get(), transform: [{ translateX: offset.get() }] }));

  return <Animated.View testID="tab-underline" style={[styles.line, { backgroundColor: color }, place]} />;
}

const styles = StyleSheet.create({
  line: { position: 'absolute', left: INSET, bottom: 0, height: 2, borderRadius: 20 },
});
