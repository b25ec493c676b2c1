import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { formatLocaleNumber } from '@/core/format';
import { Icon } from '../icons/Icon';
import { Text } from '../primitives/Text';

interface ChartReadOutProps {
  /** The name of the point, for example its month. */
  title: string;
  /** The value with its unit. */
  value: string;
  /** The change in per cent. It is not shown if it rounds to 0.00 or is not finite. */
  change?: number;
  caption?: string;
  /** Lays the read-out over the left side of a chart, which must be its sibling. Touches pass through it. */
  floatsAt?: 'top' | 'bottom';
  style?: StyleProp<ViewStyle>;
}

/** Shows the name and the value of the chosen point of a line chart. */
export function ChartReadOut({ title, value, change = 0, caption, floatsAt, style }: ChartReadOutProps) {
  const { colors } = useThemeContext();
  const { language } = useLanguageContext();
  const percent = Number.isFinite(change) ? Number(change.toFixed(2)) : 0;
  const changeColor = change < 0 ? colors.red : colors.green;
  const floating = floatsAt && [styles.floating, { [floatsAt]: 8, backgroundColor: colors.backgroundSecondOpal }];

  return (
    <View testID="chart-read-out" style={[styles.column, floating, style]}>
      <Text size={14} color={colors.textLight}>
        {title}
      </Text>
      <View style={styles.figures}>
        <Text size={floatsAt ? 18 : 22} weight="semiBold">
          {value}
        </Text>
        {percent !== 0 && (
          <View style={styles.change}>
            <Icon name={change < 0 ? 'arrow-down' : 'arrow-up'} size={16} color={changeColor} />
            <Text weight="semiBold" color={changeColor}>
              {formatLocaleNumber(percent, language.isoCode, { minimumFractionDigits: 2 })}%
            </Text>
          </View>
        )}
      </View>
      {!!caption && (
        <Text size={14} color={colors.textLight}>
          {caption}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 2 },
  floating: { position: 'absolute', left: 8, zIndex: 1, padding: 6, borderRadius: 8, pointerEvents: 'none' },
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  change: { flexDirection: 'row', alignItems: 'center' },
});
