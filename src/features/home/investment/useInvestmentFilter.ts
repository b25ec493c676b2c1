import { useState } from 'react';
import { useLanguageContext, useMapContext, useUserContext } from '@/contexts';
import { euroOption } from '@/core/options';
import { type InvestmentFilter, initialInvestmentFilter } from './investmentFilter';

/** The applied filter. It starts afresh with the language, the currency or the user's role, but not with the place. */
export function useInvestmentFilter() {
  const { t, language } = useLanguageContext();
  const { currency, isAdmin } = useUserContext();
  const { country } = useMapContext();

  const builtFor = JSON.stringify([language.value, currency?.value, isAdmin]);
  const afresh = () => ({
    builtFor,
    filter: initialInvestmentFilter(t, { currency: currency ?? euroOption, countryId: country?.id, isAdmin }),
  });

  const [stored, setApplied] = useState(afresh);
  const applied = stored.builtFor === builtFor ? stored : afresh();
  if (applied !== stored) setApplied(applied);

  return { filter: applied.filter, setFilter: (filter: InvestmentFilter) => setApplied({ builtFor, filter }) };
}
