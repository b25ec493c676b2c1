import { StyleSheet } from 'react-native';
import { InvestmentIndicator, Text, View } from '@/components';
import { useThemeContext } from '@/contexts';
import type { CardSizes } from './cardSizes';
import type { PropertyInfoRow } from './cardTables';
import type { ComparisonFlags } from './comparedFigures';

interface PropertyInfoTableProps {
  data: PropertyInfoRow[];
  marks: ComparisonFlags;
  sizes: CardSizes;
  textSize?: number;
}

export function PropertyInfoTable({ data, marks, sizes, textSize }: PropertyInfoTableProps) {
  const { colors } = useThemeContext();

  return data.map(({ label, value, score, figure, isHighlight, isKeyFigure }, index) => {
    const isMarked = figure !== undefined && marks.has(figure);
    const markedColor = isKeyFigure ? colors.tavorinRed : colors.text;
    const plainWeight = isHighlight ? 'semiBold' : 'regular';
    // Where the row is too narrow, a compared figure stays whole and its label is cut.
    const cell = figure === undefined ? plainCell : figureCell;
    const look = {
      size: textSize ?? sizes.text,
      color: isMarked ? markedColor : colors.textLight,
      weight: isMarked ? 'bold' : plainWeight,
    } as const;

    return (
      <View
        key={label}
        testID={isMarked ? `best-${figure}` : undefined}
        borderColor={colors.border}
        style={[styles.row, { paddingVertical: sizes.rowPadding }, index < data.length - 1 && styles.ruled]}
      >
        <Text
          {...look}
          numberOfLines={score === undefined ? 1 : 2}
          style={score === undefined ? cell.label : styles.gaugeLabel}
        >{`${label}:`}</Text>
        {score === undefined ? (
          <Text {...look} numberOfLines={1} style={cell.value}>
            {value || '-'}
          </Text>
        ) : (
          <InvestmentIndicator
            point={score}
            {...sizes.gauge}
            showBackground={false}
            strokeOpacity={isMarked ? 1 : 0.5}
            fontColor={look.color}
            fontWeight={look.weight}
          />
        )}
      </View>
    );
  });
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  ruled: { borderBottomWidth: 0.5 },
  gaugeLabel: { flex: 1 },
});

const plainCell = StyleSheet.create({ label: { maxWidth: '90%' }, value: { flex: 1, textAlign: 'right' } });
const figureCell = StyleSheet.create({ label: { flex: 1 }, value: { textAlign: 'right' } });
