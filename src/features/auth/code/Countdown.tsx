import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { Icon, Text, withOpacity } from '@/components';
import { useThemeContext } from '@/contexts';
import { countdownLook } from './countdownLook';

const BACKGROUND_OPACITY = 0x20 / 0xff;

/** The time that a code has left. With `pulses` it throbs through the last minute. */
export function Countdown({ time, pulses = false }: { time: number; pulses?: boolean }) {
  const { colors } = useThemeContext();
  const { text, colorName, isRunningOut } = countdownLook(time);
  const color = colors[colorName];
  const isPulsing = pulses && isRunningOut;
  const scale = useSharedValue(1);
  const pulse = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  useEffect(() => {
    scale.set(isPulsing ? withRepeat(withTiming(1.1, { duration: 500 }), -1, true) : 1);
  }, [isPulsing, scale]);

  return (
    <Animated.View
      role="timer"
      style={[styles.badge, { backgroundColor: withOpacity(color, BACKGROUND_OPACITY) }, pulse]}
    >
      <Icon name="clock" size={13} color={color} />
      <Text size={14} weight="semiBold" color={color} style={styles.figures}>
        {text}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 14,
  },
  figures: { fontVariant: ['tabular-nums'] },
});
