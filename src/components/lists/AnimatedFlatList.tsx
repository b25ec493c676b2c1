import { List, type ListProps } from './List';

const ONE_COLUMN = { count: 1, gap: 0 };

/** A list in one column. It calls `onEndReached` at its end even while loading or after the last page. */
export function AnimatedFlatList<Item>(props: ListProps<Item>) {
  return <List {...props} columns={ONE_COLUMN} />;
}
