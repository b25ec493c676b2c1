import { useLanguageContext, useMapContext, useUserContext } from '@/contexts';
import { useAppliedFilter } from '@/core/filters';
import { euroOption } from '@/core/options';
import { initialInvestmentFilter } from './investmentFilter';

/** The applied filter. A change of the user's role resets it. A new place does not. */
export function useInvestmentFilter() {
  const { t, language } = useLanguageContext();
  const { currency, isAdmin } = useUserContext();
  const { country } = useMapContext();

  return useAppliedFilter({
    subject: isAdmin,
    notation: [language.value, currency?.value],
    build: () => initialInvestmentFilter(t, { currency: currency ?? euroOption, countryId: country?.id, isAdmin }),
  });
}
