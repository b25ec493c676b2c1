import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { cellPadding } from './columns';
import type { Columns } from './useColumns';

interface GridProps<Item> {
  items: readonly Item[];
  columns: Columns;
  renderItem: (item: Item, index: number) => ReactNode;
  keyOf?: (item: Item, index: number) => string;
  /** Shown between the rows. */
  Separator?: ComponentType | null;
  rowGap?: number;
}

/** Draws a few items in the columns of a list, all at once and without recycling. */
export function Grid<Item>({ items, columns: { count, gap }, renderItem, keyOf, Separator, rowGap }: GridProps<Item>) {
  const lastRow = Math.floor((items.length - 1) / count);

  return (
    <View style={[styles.grid, { rowGap }]}>
      {items.map((item, index) => (
        // Each cell is slightly narrower than its share, because rounding could otherwise wrap a row's last cell.
        <View
          key={keyOf?.(item, index) ?? index}
          style={[{ width: `${99.999 / count}%` }, cellPadding(index, count, gap)]}
        >
          {renderItem(item, index)}
          {Separator && Math.floor(index / count) < lastRow && <Separator />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } });
