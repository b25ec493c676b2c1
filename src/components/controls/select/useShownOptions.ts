import { useMemo } from 'react';
import type { AnyOption } from '../choices/options';
import { optionSearch, sortedByLabel } from './optionSearch';

export function useShownOptions<Option extends AnyOption>(options: readonly Option[], sort: boolean, searchText = '') {
  // Kept apart from the search text, so that typing neither sorts nor folds a long list again.
  const search = useMemo(() => optionSearch(sort ? sortedByLabel(options) : options), [options, sort]);
  return search(searchText);
}
