import { useState } from 'react';
import { useListingSelection } from '@/components';
import { useLanguageContext } from '@/contexts';
import { ALL_SOURCES, comparableTabbarList } from '@/core/options';

export type ComparableSourceCounts = Record<'all' | 'owner' | 'agent' | 'bank' | 'company' | 'other', number>;

export const NO_COUNTS: ComparableSourceCounts = { all: 0, owner: 0, agent: 0, bank: 0, company: 0, other: 0 };

export type ComparableChoices = ReturnType<typeof useComparableChoices>;

/** The header's search and source, and the listings picked for sharing. Leaving the tab clears only the search. */
export function useComparableChoices(isActive: boolean) {
  const { t } = useLanguageContext();
  const [searchText, setSearchText] = useState('');
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  const [chosenSource, setSource] = useState(ALL_SOURCES);
  const [counts, setCounts] = useState(NO_COUNTS);
  const picking = useListingSelection();

  if (!isActive && (searchText || isFilterOpen)) {
    setSearchText('');
    setIsFilterOpen(false);
  }

  const { all, owner, agent, bank, company, other } = counts;
  const sources = comparableTabbarList(t, all, owner, agent, bank, company, other);

  return {
    /** The text that the user has typed. It changes only once the typing has paused. */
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
    ...picking,
  };
}
