import { ActivityIndicator, StyleSheet } from 'react-native';
import { Icon, SearchInput, Select, sharedStyles, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { type MatchOrder, matchOrderList } from './matchRows';

interface MatchControlsProps {
  searchText: string;
  onSearch: (text: string) => void;
  order: MatchOrder;
  onSort: (order: MatchOrder) => void;
  /** Shows a spinner on the sort button. */
  isSorting: boolean;
}

export function MatchControls({ searchText, onSearch, order, onSort, isSorting }: MatchControlsProps) {
  const { colors } = useThemeContext();
  const { t, labels } = useLanguageContext();
  const orders = matchOrderList(t);

  return (
    <View backgroundColor={colors.header} style={styles.row}>
      <SearchInput
        value={searchText}
        onChangeText={onSearch}
        containerStyle={sharedStyles.flex1}
        textInputContainerStyle={styles.box}
      />
      <Select
        type="bubble"
        title={labels.sort}
        options={orders}
        selected={orders.find(({ value }) => value === order)}
        setSelected={({ value }) => onSort(value)}
      >
        <View backgroundColor={colors.inputBackground} borderColor={colors.borderSecond} style={styles.sort}>
          {isSorting ? (
            <ActivityIndicator size="small" color={colors.text} />
          ) : (
            <Icon name="sort-alt" size={17} color={colors.text} />
          )}
        </View>
      </Select>
    </View>
  );
}

const HEIGHT = 40;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, paddingHorizontal: 10 },
  box: { height: HEIGHT, minHeight: HEIGHT },
  sort: {
    width: HEIGHT,
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 0.5,
  },
});
