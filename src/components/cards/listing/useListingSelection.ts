import { useState } from 'react';
import type { ShareableListing } from '@/core/records/contact';
import type { ComparableRecord } from '@/core/records/listing';

/** The listings picked in a list of cards for sharing, in the order of picking. */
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

    /** What a `ComparableCard` needs to take part. */
    selectionProps: (item: ComparableRecord) => ({
      inList: selection.some(({ TavorinId }) => TavorinId === item.TavorinId),
      onListAdded: (row: ComparableRecord | null) => selectListing(item, row !== null),
      swipeableResetToken,
    }),

    /** Also closes the cards' swipe rows. Listings that were picked while these were being shared stay selected. */
    deselect(listings: readonly ShareableListing[]) {
      setSelection((held) => held.filter((picked) => !listings.includes(picked)));
      setResetToken((token) => token + 1);
    },
  };
}
