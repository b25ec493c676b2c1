import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  clamp,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { dropShadow } from '@/components';
import { useThemeContext } from '@/contexts';
import { CALENDAR_CATEGORIES, CALENDAR_TYPES } from '@/services/calendar';

const FILL_MS = 3000;
const DAYS = Array.from({ length: 15 }, (_, day) => day);
/** The day that each category's event lands on. */
const BUSY_DAYS = [1, 8, 5, 14, 11];

/** A calendar page that fills with events. With a speed of 0, it stands still and is full. */
export function CalendarAnimation({ speed, loops }: { speed: number; loops: boolean }) {
  const { colors } = useThemeContext();
  const progress = useSharedValue(1);

  useEffect(() => {
    if (speed === 0) return progress.set(1);
    progress.set(0);
    progress.set(withRepeat(withTiming(1, { duration: FILL_MS / speed, easing: Easing.linear }), loops ? -1 : 1));
    return () => cancelAnimation(progress);
  }, [progress, speed, loops]);

  const shadow = dropShadow(colors.realBlack, { opacity: 0.15, radius: 3, offset: 2 });

  return (
    <View aria-hidden style={[styles.leaf, shadow, { backgroundColor: colors.iconBackground }]}>
      <View style={[styles.head, { backgroundColor: colors.tavorinBlue }]} />
      <View style={styles.days}>
        {DAYS.map((day) => (
          <View key={day} style={[styles.day, { backgroundColor: colors.textDisabled }]}>
            {BUSY_DAYS.includes(day) && <LandingEvent order={BUSY_DAYS.indexOf(day)} progress={progress} />}
          </View>
        ))}
      </View>
    </View>
  );
}

function LandingEvent({ order, progress }: { order: number; progress: SharedValue<number> }) {
  const category = CALENDAR_CATEGORIES[order];
  // Each event takes one beat to grow. One more beat follows, so that the full page can be seen for a moment.
  const beats = BUSY_DAYS.length + 1;
  const growth = useAnimatedStyle(() => ({
    transform: [{ scale: 1.3 * clamp(progress.get() * beats - order, 0, 1) }],
  }));

  return (
    <Animated.View style={[styles.day, { backgroundColor: category && CALENDAR_TYPES[category].color }, growth]} />
  );
}

const styles = StyleSheet.create({
  leaf: { width: 126, alignSelf: 'center', marginVertical: 6, borderRadius: 12 },
  head: { height: 22, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  days: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 12 },
  day: { width: 14, height: 14, borderRadius: 4 },
});
