/*
 * Shows the earlier searches of a tab as rows, each with its own delete button. It knows nothing
 * about the kind of search: `describe` supplies the texts of a row, and `onSelect` decides what a
 * tap does. Deleting goes through the same `ShownHistory` that supplies the rows, so the row
 * disappears when `entries` is replaced.
 */
import { StyleSheet } from 'react-native';
import { Icon, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { Row, Rows, type RowTexts } from '../modal/Rows';
import type { NamedItem } from './searchHistory';
import type { ShownHistory } from './useSearchHistory';

interface HistoryListProps<Item extends NamedItem> {
  history: ShownHistory<Item>;
  describe: (item: Item) => RowTexts;
  onSelect: (item: Item) => void;
}

export function HistoryList<Item extends NamedItem>({ history, describe, onSelect }: HistoryListProps<Item>) {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();

  // Leaves out the title too if there is nothing to list. This also covers the first render, when
  // the stored searches have not been read yet.
  if (history.entries.length === 0) return null;
  return (
    <Rows title={t.locale.search_latest}>
      {history.entries.map(({ id, item }) => (
        <Row key={id} {...describe(item)} icon="time-past" onPress={() => onSelect(item)}>
          <TouchableOpacity
            aria-label={t.locale.delete}
            backgroundColor={colors.iconBackground}
            onPress={() => history.deleteLog(id)}
            style={styles.delete}
          >
            <Icon name="close" size={12} color={colors.icon} />
          </TouchableOpacity>
        </Row>
      ))}
    </Rows>
  );
}

const styles = StyleSheet.create({
  delete: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
});
