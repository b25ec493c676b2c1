import { useEffect, useRef } from 'react';
import { useScrollContext } from '@/contexts';
import { List, type ListProps } from './List';
import { useColumns } from './useColumns';

/**
 * The paged list of cards, in as many columns as fit. It asks for the next page only while none is loading and more
 * may follow, and starts again at its top whenever the layout changes.
 */
export function OptimizedAnimatedFlatList<Item>({
  numColumns,
  onEndReached,
  ...props
}: ListProps<Item> & { numColumns?: number }) {
  const { identity, count, gap } = useColumns(numColumns);
  const mayAskForMore = !props.isLoading && !props.isEnd;

  // Starting again sends no scroll event, so what the list had folded away would stay folded.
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
