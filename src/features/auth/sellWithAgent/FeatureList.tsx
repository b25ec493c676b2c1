/*
 * Draws texts as rows, each with its number in a circle and a line running down from it towards
 * the next row. The texts double as React keys, so those of one list must differ from one another.
 */
import { StyleSheet } from 'react-native';
import { Text, View } from '@/components';
import { useThemeContext } from '@/contexts';

/** A numbered list. A vertical line joins the numbers. */
export function FeatureList({ items }: { items: readonly string[] }) {
  const { colors } = useThemeContext();

  return (
    <View role="list">
      {items.map((text, position) => (
        <View key={text} role="listitem" style={styles.row}>
          <View style={styles.rail}>
            <View backgroundColor={colors.tavorinRed} style={styles.circle}>
              <Text size={16} color={colors.alwaysWhite}>
                {position + 1}
              </Text>
            </View>
            <View
              backgroundColor={position === items.length - 1 ? colors.border : colors.tavorinRed}
              style={styles.line}
            />
          </View>
          <Text size={16} style={styles.text}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * A row stretches its rail to the height of the text, and `flex: 1` gives the line whatever the
 * circle leaves. The space between two items is therefore padding of the text: a margin on the row
 * would break the line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 15 },
  rail: { alignItems: 'center' },
  circle: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  line: { flex: 1, width: 1, minHeight: 15 },
  text: { flex: 1, paddingTop: 5, paddingBottom: 15 },
});
