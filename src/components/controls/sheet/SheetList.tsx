import { BottomSheetScrollView, useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type Ref, use, useState } from 'react';
import { ScrollLock } from './SheetPanel';

/** A scroll view that shares its drag with the enclosing sheet. */
export const SheetScrollView = BottomSheetScrollView;

/** A recycling list that shares its drag with the enclosing sheet, which needs snap points. */
export function SheetList<Item>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) {
  const scrollComponent = useBottomSheetScrollableCreator();
  const isLocked = use(ScrollLock);

  // A list that starts further down has to wait until it may scroll.
  const [canMount, setCanMount] = useState(!props.initialScrollIndex);
  if (!canMount && !isLocked) setCanMount(true);
  if (!canMount) return null;

  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={{ disabled: true }}
      {...props}
      renderScrollComponent={scrollComponent}
    />
  );
}
