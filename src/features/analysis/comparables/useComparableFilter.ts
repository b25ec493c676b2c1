import { useState } from 'react';
import { useLanguageContext, useMapContext, useUserContext } from '@/contexts';
import { useScreenParams } from '@/core/navigation';
import { euroOption } from '@/core/options';
import { type ComparableFilter, comparableFilterRules, initialComparableFilter } from './comparableFilter';

/** The applied filter. It starts afresh when the language, the currency, the country or the home screen's wishes change. */
export function useComparableFilter() {
  const { t, language } = useLanguageContext();
  const { currency } = useUserContext();
  const { country } = useMapContext();
  const { homeListingActive, homeStartDate } = useScreenParams('Analysis');
  const subject = { currency: currency ?? euroOption, countryId: country?.id, homeListingActive, homeStartDate };

  const builtFor = JSON.stringify([language.value, subject]);
  const [applied, setApplied] = useState<{ builtFor: string; filter: ComparableFilter }>();
  if (applied && applied.builtFor !== builtFor) setApplied(undefined);

  return {
    filter: applied?.filter ?? initialComparableFilter(t, subject),
    setFilter: (filter: ComparableFilter) => setApplied({ builtFor, filter }),
    rules: comparableFilterRules(t, subject),
  };
}
