import { BottomSheetScrollView, useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

/** A scroll view that shares its drag with the enclosing sheet. */
export const SheetScrollView = BottomSheetScrollView;

/** A recycling list that shares its drag with the enclosing sheet, which needs snap points. */
export function SheetList<Item>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) {
  const scrollComponent = useBottomSheetScrollableCreator();

  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={{ disabled: true }}
      {...props}
      renderScrollComponent={scrollComponent}
    />
  );
}
