import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useThemeContext } from '@/contexts';
import { Icon } from '../../icons/Icon';

const FLIGHT = { duration: 1000, easing: Easing.inOut(Easing.quad) };
/** The rocket's positions along the diagonal: out of sight below, in view, and out of sight above. */
const Course = { Start: 0, Rest: 0.5, End: 1 };

/**
 * Marks the corner of the card that it is laid over. The rocket crosses the corner once, then flies in again and stays.
 * In a map's callout it is there from the start, since Android shows only a picture of the callout's first frame.
 */
export function RocketBadge({ inCallout = false }: { inCallout?: boolean }) {
  const { colors } = useThemeContext();
  const course = useSharedValue(inCallout ? Course.Rest : Course.Start);
  const flight = useAnimatedStyle(() => {
    const offset = 30 - 60 * course.get();
    return { transform: [{ translateX: -offset }, { translateY: offset }] };
  });

  function launch() {
    course.set(
      withSequence(
        withDelay(400, withTiming(Course.End, FLIGHT)),
        withDelay(200, withTiming(Course.Start, { duration: 0 })),
        withTiming(Course.Rest, FLIGHT),
      ),
    );
  }

  return (
    <View testID="rocket-badge" onLayout={inCallout ? undefined : launch} style={styles.cover}>
      <View style={[styles.disc, { backgroundColor: colors.tavorinRed }]}>
        <Animated.View style={[styles.rocket, flight]}>
          <Icon name="tavorin-rocket" size={16} color={colors.alwaysWhite} />
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  disc: { position: 'absolute', top: -45, left: -45, width: 80, height: 80, borderRadius: 40, overflow: 'hidden' },
  rocket: { position: 'absolute', right: 15, bottom: 15 },
});
