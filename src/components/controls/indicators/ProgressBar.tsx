import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useThemeContext } from '@/contexts';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import type { FontWeightName } from '../../styles/fonts';

export interface ProgressBarProps {
  /** How full the bar is, in per cent. */
  rate: number;
  /** Colour of the outline and the fill. */
  backgroundColor?: string;
  color?: string;
  weight?: FontWeightName;
  /** Style of the track. */
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
}

export function ProgressBar({ rate, backgroundColor, color, weight, style, 'aria-label': label }: ProgressBarProps) {
  const { colors } = useThemeContext();
  const fill = backgroundColor ?? colors.tavorinBlue;

  return (
    <View style={styles.frame}>
      <View
        accessible
        role="progressbar"
        aria-label={label}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(rate)}
        borderColor={fill}
        style={[styles.track, style]}
      >
        <View backgroundColor={fill} style={[styles.fill, { width: `${rate}%` }]} />
        <Text color={color} weight={weight}>{`${rate}/100`}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1, alignSelf: 'stretch', justifyContent: 'center' },
  track: {
    height: 22,
    margin: 10,
    borderRadius: 12,
    borderWidth: 1,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  fill: { position: 'absolute', left: 0, top: 0, bottom: 0 },
});
