import { useEffect, useRef } from 'react';
import { useScrollContext } from '@/contexts';
import { List, type ListProps } from './List';
import { useColumns } from './useColumns';

/**
 * A paged list of cards, in as many columns as fit. It asks for the next page only if none is loading and more may
 * follow. Whenever the layout changes, it starts again at the top.
 */
export function OptimizedAnimatedFlatList<Item>({
  numColumns,
  onEndReached,
  ...props
}: ListProps<Item> & { numColumns?: number }) {
  const { identity, count, gap } = useColumns(numColumns);
  const mayAskForMore = !props.isLoading && !props.isEnd;

  // When the list starts again at the top, it sends no scroll event, so a collapsed header would stay collapsed.
  const { resetAnimation } = useScrollContext();
  const shownIdentity = useRef(identity);
  useEffect(() => {
    if (shownIdentity.current !== identity) resetAnimation();
    shownIdentity.current = identity;
  }, [identity, resetAnimation]);

  return (
    <List key={identity} {...props} columns={{ count, gap }} onEndReached={mayAskForMore ? onEndReached : undefined} />
  );
}
