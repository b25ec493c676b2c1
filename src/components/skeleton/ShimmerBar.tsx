import { LinearGradient } from 'expo-linear-gradient';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useThemeContext } from '@/contexts';
import { sharedStyles } from '../styles/sharedStyles';
import { useSweep } from './useSweep';

export interface ShimmerBarProps {
  width?: DimensionValue;
  height: number;
  radius?: number;
  /** The space below the bar. */
  margin?: number;
  /** Gives the bar the colour of a card instead of grey. For a bar that stands directly on the page. */
  reverse?: boolean;
  border?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A shape shown in place of content that is still loading. A light stripe moves slowly across it. */
export function ShimmerBar({
  width = '100%',
  height,
  radius = 0,
  margin = 0,
  reverse = false,
  border = false,
  style,
}: ShimmerBarProps) {
  const { colors } = useThemeContext();
  const offset = useSweep();
  const sweep = useAnimatedStyle(() => ({
    transform: [{ translateX: offset.get() }, { rotate: '-30deg' }, { scale: 4.5 }],
  }));
  const clear = `${colors.textDark}00`;

  return (
    <View
      style={[
        styles.bar,
        { width, minWidth: width, height, borderRadius: radius, marginBottom: margin },
        { backgroundColor: reverse ? colors.backgroundSecond : colors.header },
        border && { borderWidth: 1, borderColor: colors.borderTop },
        style,
      ]}
    >
      <Animated.View style={[styles.band, sweep]}>
        <LinearGradient
          colors={[clear, `${colors.textDark}30`, clear]}
          start={[0, 0]}
          end={[1, 0]}
          style={sharedStyles.flex1}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { overflow: 'hidden' },
  // The stripe is slanted. With this height, its ends don't show even in a thin bar.
  band: { width: 100, height: '150%', minHeight: 60 },
});
