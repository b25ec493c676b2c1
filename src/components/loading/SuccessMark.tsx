import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useThemeContext } from '@/contexts';
import { Icon } from '../icons/Icon';

const SIZE = 200;
const DISC = 110;
const ENTRANCE = { duration: 500, easing: Easing.out(Easing.back(2)) };

/** A tick that springs up once, while a halo spreads and fades around it. */
export function SuccessMark({ label, style }: { label: string; style?: StyleProp<ViewStyle> }) {
  const { colors } = useThemeContext();
  const progress = useSharedValue(0);

  useEffect(() => progress.set(withTiming(1, ENTRANCE)), [progress]);

  const disc = useAnimatedStyle(() => ({ transform: [{ scale: progress.get() }] }));
  const halo = useAnimatedStyle(() => ({
    opacity: 0.5 - 0.35 * progress.get(),
    transform: [{ scale: 1.45 * progress.get() }],
  }));

  return (
    <View accessible role="img" aria-label={label} style={[styles.frame, style]}>
      <Animated.View style={[styles.disc, { backgroundColor: colors.green }, halo]} />
      <Animated.View style={[styles.disc, { backgroundColor: colors.green }, disc]}>
        <Icon name="check" size={56} color={colors.alwaysWhite} />
      </Animated.View>
    </View>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  frame: { ...centred, width: SIZE, height: SIZE },
  disc: { ...centred, position: 'absolute', width: DISC, height: DISC, borderRadius: DISC / 2 },
});
