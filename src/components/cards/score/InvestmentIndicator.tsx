import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useThemeContext } from '@/contexts';
import { Text } from '../../primitives/Text';
import type { FontWeightName } from '../../styles/fonts';
import { clampScore, scoreColor } from './scoreBands';

interface InvestmentIndicatorProps {
  /** The score, from 0 to 100. Without a score, the ring is empty and has a dash in it. */
  point: number | null | undefined;
  size?: number;
  strokeWidth?: number;
  fontSize?: number;
  /** Colours the inside of the ring, and the part of the ring beyond the score. */
  showBackground?: boolean;
  fontColor?: string;
  fontWeight?: FontWeightName;
  strokeOpacity?: number;
}

/** An investment score inside a ring. The ring is filled up to the score, in the colour of the score's band. */
export function InvestmentIndicator({
  point,
  size = 30,
  strokeWidth = 4,
  fontSize = 12,
  showBackground = true,
  fontColor,
  fontWeight = 'semiBold',
  strokeOpacity = 1,
}: InvestmentIndicatorProps) {
  const { colors } = useThemeContext();
  const middle = size / 2;
  const ring = { cx: middle, cy: middle, r: (size - strokeWidth) / 2, strokeWidth };
  const fullTurn = 2 * Math.PI * ring.r;

  return (
    <View style={[styles.centred, { width: size, height: size }]}>
      <View style={StyleSheet.absoluteFill}>
        <Svg width={size} height={size}>
          {showBackground && <Circle {...ring} fill={colors.backgroundSecond} stroke={colors.backgroundDark} />}
          {!!point && point > 0 && (
            <Circle
              {...ring}
              fill="none"
              stroke={scoreColor(point, colors)}
              strokeOpacity={strokeOpacity}
              strokeLinecap="round"
              strokeDasharray={[(fullTurn * clampScore(point)) / 100, fullTurn]}
              transform={`rotate(-90 ${middle} ${middle})`}
            />
          )}
        </Svg>
      </View>
      <Text size={fontSize} weight={fontWeight} color={fontColor}>
        {typeof point === 'number' ? Math.round(point) : '-'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
