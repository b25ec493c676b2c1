import { StyleSheet, View } from 'react-native';
import Animated, { Easing, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { useThemeContext } from '@/contexts';
import { Logo } from '../icons/Logo';
import { sharedStyles } from '../styles/sharedStyles';
import { useEndlessTurn } from './useEndlessTurn';

/** The timing of one turn, which goes a little too far and then settles back. */
const TURN = { duration: 3000, easing: Easing.bezier(0.175, 0.885, 0.32, 1.275) };
/** The rings' diameters, from the outside in. Each ring makes one turn more per cycle than the ring around it. */
const RING_SIZES = [125, 110, 95];
const STROKE = 4;

/** Three half-rings turning around the logo. */
export function Loading() {
  const { colors } = useThemeContext();
  const angle = useEndlessTurn(TURN);

  return (
    <View role="progressbar" style={sharedStyles.centerScreen}>
      <View style={styles.figure}>
        {RING_SIZES.map((size, index) => (
          <HalfRing key={size} size={size} turns={index + 1} angle={angle} color={colors.tavorinRed} />
        ))}
        <Logo height={58} color={colors.tavorinRed} />
      </View>
    </View>
  );
}

interface HalfRingProps {
  size: number;
  turns: number;
  angle: SharedValue<number>;
  color: string;
}

function HalfRing({ size, turns, angle, color }: HalfRingProps) {
  // The path draws the top half of a ring. Turned back by 45 degrees, it covers the left and the top.
  const rotation = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get() * turns - 45}deg` }] }));
  const radius = (size - STROKE) / 2;

  return (
    <Animated.View style={[styles.ring, rotation]}>
      <Svg width={size} height={size}>
        <Path
          d={`M${STROKE / 2} ${size / 2}a${radius} ${radius} 0 0 1 ${2 * radius} 0`}
          fill="none"
          stroke={color}
          strokeWidth={STROKE}
          strokeLinecap="round"
        />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  figure: { width: 125, height: 125, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute' },
});
