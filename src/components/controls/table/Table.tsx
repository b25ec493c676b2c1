import { FlashList } from '@shopify/flash-list';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { formatDateString } from '@/core/format';
import { Icon } from '../../icons/Icon';
import { Divider } from '../../primitives/Divider';
import { Text } from '../../primitives/Text';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';
import { EdgeFade, type FadeStops } from '../../surfaces/EdgeFade';
import { isServiceTime, type SortDirection, splitLink, type TableHeader, type TableRow, textOf } from './tableRows';
import { usePlaceDrill } from './usePlaceDrill';
import { useTableSort } from './useTableSort';

const COLUMN_WIDTH = 140;
const COLUMN_GAP = 5;
const ROW_HEIGHT = 33;
/** The most rows drawn without recycling: about three screens. A longer table scrolls in a frame of its own. */
const MOST_INLINE_ROWS = 90;

const FADES: Record<'light' | 'dark', { color: string; stops: FadeStops }> = {
  light: {
    color: 'rgb(250,250,250)',
    stops: [
      [0, 0.5],
      [0.3, 0.3],
      [0.6, 0],
      [1, 0],
    ],
  },
  dark: {
    color: 'rgb(0,0,0)',
    stops: [
      [0, 0.5],
      [0.3, 0.3],
      [0.6, 0.1],
      [1, 0],
    ],
  },
};

export interface TableProps {
  headers: readonly TableHeader[];
  rows?: readonly TableRow[];
  headerColor?: string;
  /** The label of the column by which the caller has ordered the rows. */
  initialSortColumn?: string;
  initialSortDirection?: SortDirection;
}

/** A table that scrolls sideways and is sorted by a tap on a header. A tap on a place's name opens it on the map. */
export function Table({ headers, rows = [], headerColor, initialSortColumn, initialSortDirection }: TableProps) {
  const { colors, theme, windowHeight } = useThemeContext();
  const goToDetail = usePlaceDrill();
  const { sortedRows, sort, sortBy } = useTableSort(
    headers,
    rows,
    initialSortColumn && initialSortDirection
      ? { column: headers.map(({ label }) => label).lastIndexOf(initialSortColumn), direction: initialSortDirection }
      : { column: 0, direction: 'asc' },
  );

  return (
    <View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.grow}>
        <View role="table" style={[styles.grow, { width: headers.length * (COLUMN_WIDTH + COLUMN_GAP) }]}>
          <View role="row" style={[styles.row, styles.headerRow, { backgroundColor: colors.backgroundSecond }]}>
            {headers.map(({ label }, column) => (
              <HeaderCell
                key={column}
                label={label}
                color={headerColor}
                isFirst={column === 0}
                direction={column === sort.column ? sort.direction : undefined}
                onPress={() => sortBy(column)}
              />
            ))}
          </View>
          <Divider />
          {sortedRows.length <= MOST_INLINE_ROWS ? (
            sortedRows.map((row, index) => (
              <Row key={index} cells={row} isShaded={index % 2 === 1} onPlacePress={goToDetail} />
            ))
          ) : (
            <View style={{ height: windowHeight * 0.6 }}>
              <FlashList
                nestedScrollEnabled
                data={sortedRows}
                maintainVisibleContentPosition={{ disabled: true }}
                renderItem={({ item, index }) => (
                  <Row cells={item} isShaded={index % 2 === 1} onPlacePress={goToDetail} />
                )}
              />
            </View>
          )}
        </View>
      </ScrollView>
      <EdgeFade edge="right" width={50} {...FADES[theme]} />
    </View>
  );
}

interface HeaderCellProps {
  label: string;
  color?: string;
  isFirst: boolean;
  direction?: SortDirection;
  onPress: () => void;
}

function HeaderCell({ label, color, isFirst, direction, onPress }: HeaderCellProps) {
  const { colors } = useThemeContext();
  const cell = [styles.cell, isFirst && styles.firstCell];

  if (!label) return <View style={cell} />;
  return (
    <TouchableOpacity
      aria-label={label}
      aria-selected={!!direction}
      onPress={onPress}
      style={[cell, styles.headerCell]}
    >
      <View style={[styles.headerLabel, { borderBottomColor: direction ? colors.tavorinRedDisabled : 'transparent' }]}>
        <Text weight="semiBold" size={14} color={color} numberOfLines={2}>
          {label}
        </Text>
      </View>
      {direction && (
        <Icon name={direction === 'asc' ? 'chevron-down' : 'chevron-up'} size={17} color={colors.tavorinRedDisabled} />
      )}
    </TouchableOpacity>
  );
}

function Row({
  cells,
  isShaded,
  onPlacePress,
}: {
  cells: TableRow;
  isShaded: boolean;
  onPlacePress: (id: string) => void;
}) {
  const { colors } = useThemeContext();
  const { language } = useLanguageContext();

  function parseItem(text: string) {
    const { name, id } = splitLink(text);
    const label = (
      <Text color={colors.textLight} numberOfLines={1} style={id !== undefined && styles.link}>
        {id === undefined && isServiceTime(name) ? formatDateString(name, language) : name}
      </Text>
    );
    if (id === undefined) return label;
    return (
      <TouchableOpacity role="link" aria-label={name} onPress={() => onPlacePress(id)}>
        {label}
      </TouchableOpacity>
    );
  }

  return (
    <View role="row" style={[styles.row, styles.bodyRow, isShaded && { backgroundColor: colors.backgroundDark }]}>
      {cells.map((cell, column) => (
        <View key={column} role="cell" style={[styles.cell, column === 0 && styles.firstCell]}>
          {parseItem(textOf(cell))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grow: { flexGrow: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: COLUMN_GAP },
  headerRow: { paddingVertical: 7 },
  bodyRow: { height: ROW_HEIGHT },
  cell: { width: COLUMN_WIDTH, paddingLeft: 5 },
  firstCell: { paddingLeft: 15 },
  headerCell: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  headerLabel: { flexShrink: 1, borderBottomWidth: 2 },
  link: { textDecorationLine: 'underline' },
});
