import { arc, pie } from 'd3-shape';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useThemeContext } from '@/contexts';
import { Text } from '../primitives/Text';
import type { BarDatum } from './BarChart';

const SIZE = 200;
const RING = { outerRadius: SIZE / 2, innerRadius: SIZE / 4 };

const anglesOf = pie<BarDatum>()
  .value(({ value }) => value)
  .sort(null);
const outlineOf = arc();

/** A pie chart with a legend below. The slices run clockwise from the top. */
export function PieChart({ data }: { data: readonly BarDatum[] }) {
  const { colors } = useThemeContext();
  const slices = anglesOf(data.filter(({ value }) => value > 0));

  return (
    <View style={styles.chart}>
      <Svg aria-hidden width={SIZE} height={SIZE} viewBox={`${-SIZE / 2} ${-SIZE / 2} ${SIZE} ${SIZE}`}>
        {slices.map((slice) => (
          <Path
            key={slice.index}
            d={outlineOf({ ...slice, ...RING }) ?? ''}
            fill={slice.data.color ?? colors.inputIcon}
            stroke={colors.backgroundSecond}
          />
        ))}
      </Svg>
      <View style={styles.legend}>
        {data.map(({ label, color }, index) => (
          <View key={index} style={styles.entry}>
            <View style={[styles.swatch, { backgroundColor: color ?? colors.inputIcon }]} />
            <Text size={14} style={styles.label}>
              {label}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { alignItems: 'center', gap: 15 },
  legend: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  entry: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 5 },
  swatch: { width: 35, height: 15, borderRadius: 4 },
  label: { flexShrink: 1 },
});
