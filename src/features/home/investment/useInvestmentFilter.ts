import { useLanguageContext, useMapContext, useUserContext } from '@/contexts';
import { euroOption } from '@/core/options';
import { useStateAbout } from '@/core/useStateAbout';
import { initialInvestmentFilter } from './investmentFilter';

/** The applied filter. It starts afresh with the language, the currency or the user's role, but not with the place. */
export function useInvestmentFilter() {
  const { t, language } = useLanguageContext();
  const { currency, isAdmin } = useUserContext();
  const { country } = useMapContext();

  return useStateAbout([language.value, currency?.value, isAdmin], () =>
    initialInvestmentFilter(t, { currency: currency ?? euroOption, countryId: country?.id, isAdmin }),
  );
}
