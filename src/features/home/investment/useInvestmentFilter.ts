import { useLanguageContext, useMapContext, useUserContext } from '@/contexts';
import { euroOption } from '@/core/options';
import { useStateAbout } from '@/core/useStateAbout';
import { initialInvestmentFilter } from './investmentFilter';

/** The applied filter. A change of the language, the currency or the user's role resets it. A new place does not. */
export function useInvestmentFilter() {
  const { t, language } = useLanguageContext();
  const { currency, isAdmin } = useUserContext();
  const { country } = useMapContext();

  return useStateAbout([language.value, currency?.value, isAdmin], () =>
    initialInvestmentFilter(t, { currency: currency ?? euroOption, countryId: country?.id, isAdmin }),
  );
}
