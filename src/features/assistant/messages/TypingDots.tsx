import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useLanguageContext, useThemeContext } from '@/contexts';

const LOOP = { duration: 1000, easing: Easing.linear };
/** How far each dot trails the first, as a share of the loop. */
const LAGS = [0, 0.15, 0.3];

export function TypingDots() {
  const { labels } = useLanguageContext();
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withRepeat(withTiming(1, LOOP), -1));
  }, [progress]);

  return (
    <View role="progressbar" aria-label={labels.typing} style={styles.dots}>
      {LAGS.map((lag) => (
        <Dot key={lag} progress={progress} lag={lag} />
      ))}
    </View>
  );
}

function Dot({ progress, lag }: { progress: SharedValue<number>; lag: number }) {
  const { colors } = useThemeContext();
  const hop = useAnimatedStyle(() => {
    const lift = Math.max(0, Math.sin(2 * Math.PI * (progress.get() - lag)));
    return { opacity: 0.4 + 0.6 * lift, transform: [{ translateY: -4 * lift }] };
  });

  return <Animated.View style={[styles.dot, { backgroundColor: colors.text }, hop]} />;
}

const styles = StyleSheet.create({
  dots: { width: 22, height: 22, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  dot: { width: 5, height: 5, borderRadius: 2.5 },
});
