import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withRepeat, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Icon, View } from '@/components';
import { useThemeContext } from '@/contexts';

const SHOWN_MS = 8000;

/** Says that the column scrolls, until the user has scrolled it or has had time to notice. */
export function ScrollHint({ isDismissed }: { isDismissed: boolean }) {
  const [isGone, setIsGone] = useState(false);
  const opacity = useSharedValue(1);

  useEffect(() => {
    const fade = withTiming(0, { duration: isDismissed ? 300 : 500 }, (isFinished) => {
      if (isFinished) scheduleOnRN(setIsGone, true);
    });
    opacity.set(isDismissed ? fade : withDelay(SHOWN_MS, fade));
  }, [opacity, isDismissed]);

  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  if (isGone) return null;
  return (
    <Animated.View aria-hidden style={[styles.holder, fading]}>
      <BobbingBadge />
    </Animated.View>
  );
}

function BobbingBadge() {
  const { colors } = useThemeContext();
  const rise = useSharedValue(0);

  useEffect(() => rise.set(withRepeat(withTiming(1, { duration: 1000 }), -1, true)), [rise]);

  const bob = useAnimatedStyle(() => ({ transform: [{ translateY: -6 * rise.get() }] }));
  const upArrow = useAnimatedStyle(() => ({ opacity: 0.3 + 0.7 * rise.get() }));
  const downArrow = useAnimatedStyle(() => ({ opacity: 1 - 0.7 * rise.get() }));

  return (
    <Animated.View style={[styles.badge, { backgroundColor: colors.tavorinRed }, bob]}>
      <Animated.View style={upArrow}>
        <Icon name="arrow-up" size={12} color={colors.alwaysWhite} />
      </Animated.View>
      <View backgroundColor={colors.alwaysWhite} style={styles.line} />
      <Animated.View style={downArrow}>
        <Icon name="arrow-down" size={12} color={colors.alwaysWhite} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  holder: { position: 'absolute', top: 50, right: 8, pointerEvents: 'none' },
  badge: { alignItems: 'center', gap: 2, padding: 6, borderRadius: 14 },
  line: { width: 2, height: 8, borderRadius: 1 },
});
