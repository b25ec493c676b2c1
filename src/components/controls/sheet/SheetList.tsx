import { BottomSheetScrollView, useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type Ref, use, useState } from 'react';
import { ScrollLock } from './SheetPanel';

/** A scroll view inside a sheet. Dragging it also moves the sheet. */
export const SheetScrollView = BottomSheetScrollView;

/** A recycling list inside a sheet. Dragging it also moves the sheet, which must have snap points. */
export function SheetList<Item>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) {
  const scrollComponent = useBottomSheetScrollableCreator();
  const isLocked = use(ScrollLock);

  // While the sheet slides in, the library keeps the list scrolled to the top. A list with an `initialScrollIndex` must
  // therefore mount after that.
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
