import { useState } from 'react';
import type { ShareableListing } from '@/core/records/contact';
import type { ComparableRecord } from '@/core/records/listing';

/** The listings that the user has selected in a list of cards, to be shared. They are in the order of selection. */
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

    /** Deselects only these listings: the user may select more while these are being shared. Closes swiped cards. */
    deselect(listings: readonly ShareableListing[]) {
      setSelection((held) => held.filter((picked) => !listings.includes(picked)));
      setResetToken((token) => token + 1);
    },
  };
}
