import { useState } from 'react';
import type { ShareableListing } from '@/core/records/contact';
import type { ComparableRecord } from '@/core/records/listing';

/** The listings that the user has selected for sharing in a list of cards, in the order of selection. */
export function useListingSelection() {
  const [selection, setSelection] = useState<readonly ComparableRecord[]>([]);
  const [swipeableResetToken, setResetToken] = useState(0);

  function selectListing(listing: ComparableRecord, isSelected: boolean) {
    const isSame = ({ TavorinId }: ComparableRecord) => TavorinId === listing.TavorinId;
    setSelection((held) => {
      if (!isSelected) return held.filter((picked) => !isSame(picked));
      return held.some(isSame) ? held : [...held, listing];
    });
  }

  return {
    selection,

    /** The props that let a `ComparableCard` be selected. */
    selectionProps: (item: ComparableRecord) => ({
      inList: selection.some(({ TavorinId }) => TavorinId === item.TavorinId),
      onListAdded: (row: ComparableRecord | null) => selectListing(item, row !== null),
      swipeableResetToken,
    }),

    /** Deselects these listings and closes the cards' actions. Listings that were selected meanwhile stay selected. */
    deselect(listings: readonly ShareableListing[]) {
      setSelection((held) => held.filter((picked) => !listings.includes(picked)));
      setResetToken((token) => token + 1);
    },
  };
}
