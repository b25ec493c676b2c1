import { useMemo } from 'react';
import type { AnyOption } from '../choices/options';
import { optionSearch, sortedByLabel } from './optionSearch';

export function useShownOptions<Option extends AnyOption>(options: readonly Option[], sort: boolean, searchText = '') {
  // This doesn't depend on the search text, so that typing doesn't sort and prepare a long list again.
  const search = useMemo(() => optionSearch(sort ? sortedByLabel(options) : options), [options, sort]);
  return search(searchText);
}
