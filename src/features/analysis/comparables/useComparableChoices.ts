import { useState } from 'react';
import { useLanguageContext } from '@/contexts';
import { ALL_SOURCES, comparableTabbarList } from '@/core/options';
import type { ComparableRecord } from '@/core/records/listing';

export type ComparableSourceCounts = Record<'all' | 'owner' | 'agent' | 'bank' | 'company' | 'other', number>;

export const NO_COUNTS: ComparableSourceCounts = { all: 0, owner: 0, agent: 0, bank: 0, company: 0, other: 0 };

export type ComparableChoices = ReturnType<typeof useComparableChoices>;

/** The header's search and source, and the listings picked for sharing. Only the search ends when the tab is left. */
export function useComparableChoices(isActive: boolean) {
  const { t } = useLanguageContext();
  const [searchText, setSearchText] = useState('');
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  const [chosenSource, setSource] = useState(ALL_SOURCES);
  const [counts, setCounts] = useState(NO_COUNTS);
  const [selection, setSelection] = useState<readonly ComparableRecord[]>([]);
  const [swipeableResetToken, setResetToken] = useState(0);

  if (!isActive && (searchText || isFilterOpen)) {
    setSearchText('');
    setIsFilterOpen(false);
  }

  const { all, owner, agent, bank, company, other } = counts;
  const sources = comparableTabbarList(t, all, owner, agent, bank, company, other);

  function selectListing(listing: ComparableRecord, isSelected: boolean) {
    const isSame = ({ TavorinId }: ComparableRecord) => TavorinId === listing.TavorinId;
    setSelection((held) => {
      if (!isSelected) return held.filter((picked) => !isSame(picked));
      return held.some(isSame) ? held : [...held, listing];
    });
  }

  function clearSelection() {
    setSelection([]);
    setResetToken((token) => token + 1);
  }

  return {
    /** What was typed, once the typing has paused. */
    searchText,
    setSearchText,
    isFilterOpen,
    setIsFilterOpen,
    sources,
    /** `ALL_SOURCES` or a `FromWho` code. */
    source: sources.some(({ value }) => value === chosenSource) ? chosenSource : ALL_SOURCES,
    setSource,
    counts,
    setCounts,
    selection,
    selectListing,
    clearSelection,
    /** Grows when the selection is cleared, which closes the cards' swipe rows. */
    swipeableResetToken,
  };
}
