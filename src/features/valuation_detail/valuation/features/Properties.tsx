/*
 * Shows the stored features of a property as cards, using the rows that getImmovableData makes
 * from the record. The list is walked twice: first for single values, which go into the grid, then
 * for arrays, which get a full-width panel each. Whether a value is an array is all that decides
 * between the two.
 */
import { StyleSheet } from 'react-native';
import { cardConstants, Icon, Panel, Selection, sharedStyles, Text, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { SelectOption } from '@/core/options';
import type { PropertyRecord } from '@/core/records/property';
import { getImmovableData } from './propertyRows';
import type { ImmovableDataRow } from './rows';

/**
 * The stored features. Single values are shown in two columns. Below them are the multiple choices, except the empty
 * ones.
 */
export function Properties({ property }: { property: PropertyRecord }) {
  const { t } = useLanguageContext();
  // The label of a row is also its React key, so two rows in the same pass must not share a label.
  const rows = getImmovableData(property, t);

  return (
    <View style={sharedStyles.gap15}>
      <View style={styles.grid}>
        {rows.map(
          ({ value, ...row }) => !Array.isArray(value) && <PropertyCard key={row.label} {...row} value={value} />,
        )}
      </View>
      {rows.map(
        ({ value, ...row }) =>
          Array.isArray(value) && value.length > 0 && <PropertyCardSelection key={row.label} {...row} value={value} />,
      )}
    </View>
  );
}

/**
 * Narrows the value of a row to one kind, so that each card accepts only what the Array.isArray
 * test has let through.
 */
type CardProps<Value> = Omit<ImmovableDataRow, 'value'> & { value: Value };

/**
 * Single values are not filtered: a null or undefined one still gets a card with its icon and
 * label, and the place of the value stays blank.
 */
function PropertyCard({ label, icon, value }: CardProps<string | number | null | undefined>) {
  const { colors } = useThemeContext();

  return (
    <Panel role="group" aria-label={label} style={styles.card}>
      <View backgroundColor={colors.backgroundDark} style={styles.glyph}>
        <Icon type="property" name={icon} />
      </View>
      <Text size={13} color={colors.textLight} numberOfLines={2} style={sharedStyles.textAlignCenter}>
        {label}
      </Text>
      <Text type="h6" numberOfLines={5} style={sharedStyles.textAlignCenter}>
        {value}
      </Text>
    </Panel>
  );
}

function PropertyCardSelection({ label, icon, value }: CardProps<SelectOption[]>) {
  return (
    <Panel role="group" aria-label={label}>
      <View style={styles.title}>
        <Icon type="property" name={icon} size={cardConstants.iconSize} />
        <Text weight="semiBold" size={cardConstants.titleFontSize}>
          {label}
        </Text>
      </View>
      <Selection isResultView items={value} />
    </Panel>
  );
}

/**
 * Two cards of 47% fill 94% of a row and the rest becomes the gap between them, so a third card
 * wraps. With an odd number, the last card stands at the start of its row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 15 },
  card: { width: '47%', alignItems: 'center', gap: 6, paddingHorizontal: 10 },
  glyph: { padding: 8, borderRadius: 10 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
