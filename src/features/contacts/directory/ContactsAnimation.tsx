import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { dropShadow, Icon } from '@/components';
import { useThemeContext } from '@/contexts';
import type { ColorName } from '@/core/theme/palette';

const WAVE_MS = 2400;
const PEOPLE: ColorName[] = ['calendarBuyer', 'calendarSeller', 'calendarPortfolio'];

/** Three contact cards that sway one after the other. A speed of 0 holds them still. */
export function ContactsAnimation({ speed }: { speed: number }) {
  const turn = useSharedValue(0);

  useEffect(() => {
    if (speed === 0) return;
    turn.set(0);
    turn.set(withRepeat(withTiming(1, { duration: WAVE_MS / speed, easing: Easing.linear }), -1));
    return () => cancelAnimation(turn);
  }, [turn, speed]);

  return (
    <View aria-hidden style={styles.stack}>
      {PEOPLE.map((color, index) => (
        <SwayingCard key={color} color={color} turn={turn} phase={index / PEOPLE.length} />
      ))}
    </View>
  );
}

function SwayingCard({ color, turn, phase }: { color: ColorName; turn: SharedValue<number>; phase: number }) {
  const { colors } = useThemeContext();
  const sway = useAnimatedStyle(() => ({
    transform: [{ translateX: 12 * Math.sin(2 * Math.PI * (turn.get() - phase)) }],
  }));
  const surface = {
    backgroundColor: colors.iconBackground,
    ...dropShadow(colors.realBlack, { opacity: 0.15, radius: 3, offset: 2 }),
  };
  const line = [styles.line, { backgroundColor: colors.inputIcon }];

  return (
    <Animated.View style={[styles.card, surface, sway]}>
      <View style={[styles.avatar, { backgroundColor: colors[color] }]}>
        <Icon name="user" size={12} color={colors.alwaysWhite} />
      </View>
      <View style={styles.lines}>
        <View style={line} />
        <View style={[line, styles.short]} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  stack: { alignItems: 'center', gap: 6, marginVertical: 6 },
  card: { width: 140, flexDirection: 'row', alignItems: 'center', gap: 8, padding: 7, borderRadius: 10 },
  avatar: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  lines: { flex: 1, gap: 5 },
  line: { height: 5, borderRadius: 3, opacity: 0.5 },
  short: { width: '55%' },
});
