import { useLanguageContext, useMapContext, useUserContext } from '@/contexts';
import { euroOption } from '@/core/options';
import { useStateAbout } from '@/core/useStateAbout';
import { initialInvestmentFilter } from './investmentFilter';

/**
 * The applied filter. A change of the language, the currency, the user's role or `seeAllAt` resets it. A new place does
 * not.
 */
export function useInvestmentFilter(seeAllAt: number | undefined) {
  const { t, language } = useLanguageContext();
  const { currency, isAdmin } = useUserContext();
  const { country } = useMapContext();

  return useStateAbout([language.value, currency?.value, isAdmin, seeAllAt], () =>
    initialInvestmentFilter(t, { currency: currency ?? euroOption, countryId: country?.id, isAdmin }),
  );
}
