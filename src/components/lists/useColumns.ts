import { useSplitScreenContext, useThemeContext } from '@/contexts';
import { columnCount, columnGap } from './columns';

export interface Columns {
  count: number;
  gap: number;
}

/** Returns the columns that fit the content pane, and an `identity` that changes whenever their layout does. */
export function useColumns(fixedCount?: number): Columns & { identity: string } {
  const { isPad, windowWidth } = useThemeContext();
  const { isInSplitScreen, splitDirection, contentFlexRatio, isDragging } = useSplitScreenContext();
  const isResizing = isDragging && splitDirection === 'row';
  const share = isInSplitScreen && splitDirection === 'row' ? contentFlexRatio : 1;
  const count = fixedCount ?? (isResizing ? 1 : columnCount(windowWidth * share, isPad));
  const pane = isResizing ? 'dragging' : `${Math.round(share * 100)}%-${count}col`;

  return {
    count,
    gap: columnGap(isPad),
    identity: `${isPad ? 'pad' : 'phone'}-${isInSplitScreen ? 'split' : 'full'}-${pane}`,
  };
}
