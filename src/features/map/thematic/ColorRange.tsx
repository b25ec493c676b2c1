import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { useThemeContext } from '@/contexts';
import { useBottomClearance } from '../base/CameraButtons';
import { useMapAreaWidth } from '../base/useMapAreaWidth';
import { type ColouredLevel, UNCOLOURED } from './colouring';
import { isWorthShowing, legendLayout } from './legend';

/** The legend of the colouring. Where no region is coloured it shows a single value. */
export function ColorRange({
  polygons,
  rangeValue,
  isThematicLoading,
}: ColouredLevel & { isThematicLoading: boolean }) {
  const { colors } = useThemeContext();
  const bottom = useBottomClearance();
  const { boxColors, boxWidth, maxWidth } = legendLayout(useMapAreaWidth());

  if (!rangeValue || !isWorthShowing(rangeValue)) return null;

  const { header, type, symbol, min, max } = rangeValue;
  const color = isThematicLoading ? colors.textDisabled : colors.text;
  const hasScale = polygons.some((polygon) => polygon.color && polygon.color !== UNCOLOURED);
  const bound = (value: string) => (
    <Text size={11} weight="medium" color={color} style={styles.bound}>
      {value} {symbol}
    </Text>
  );

  return (
    <View style={[styles.strip, { bottom }]}>
      <View testID="map-legend" style={[styles.legend, { maxWidth, backgroundColor: colors.inputBackgroundOpal }]}>
        {header ? (
          <Text size={12} weight="semiBold" color={color} numberOfLines={2}>
            {header} {type ? `(${type})` : ''}
          </Text>
        ) : null}
        <View style={styles.row}>
          {bound(min)}
          {hasScale && (
            <View style={[styles.boxes, isThematicLoading && styles.dimmed]}>
              {boxColors.map((backgroundColor) => (
                <View key={backgroundColor} style={{ width: boxWidth, height: 13, backgroundColor }} />
              ))}
            </View>
          )}
          {hasScale && bound(max)}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', pointerEvents: 'none' },
  // The right margin leaves room for the column of buttons.
  legend: { flexShrink: 1, marginLeft: 10, marginRight: 62, gap: 4, padding: 8, borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  bound: { flexShrink: 1 },
  boxes: { flexDirection: 'row', borderRadius: 3, overflow: 'hidden' },
  dimmed: { opacity: 0.5 },
});
