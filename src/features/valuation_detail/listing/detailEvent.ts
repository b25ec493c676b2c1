import { userParameters } from '@/core/analytics';
import type { CurrencyOption } from '@/core/options';
import type { ComparableDetailRecord } from '@/core/records/listing';
import type { UserRecord } from '@/core/records/user';
import type { LanguageFile } from '@/locales';
import { getWhoFrom } from './listingRules';

/**
 * The parameters of the event "invesment_detail". It is also sent if the listing was not found or the user may not see
 * it.
 */
export function detailEventParameters(
  answer: ComparableDetailRecord | null,
  { t, user, currency }: { t: LanguageFile; user: UserRecord | null; currency: CurrencyOption | null },
) {
  const analysis = answer?.InvestmentAnalysis;

  return {
    user_id: userParameters(user).user_id,
    tavorin_id: answer?.TavorinId ?? '',
    title: answer?.Title ?? '',
    price: answer?.Price ?? '',
    investment_score: answer?.InvestmentScore ?? '',
    agent_name: answer?.Owner?.replace('Danışman :', '- ') ?? '',
    agent_phone: answer?.OwnerTelMain ?? '',
    country_name: answer?.CountryName,
    city_name: answer?.CityName,
    county_name: answer?.CountyName,
    district_name: answer?.DistrictName,
    reality_price: answer?.RealityPrice ?? '',
    amortization: answer?.Valuation?.Amortization ?? '',
    adjusted_price: answer?.AdjustedPrice ?? '',
    currency: currency?.label ?? '',
    invest_yield: analysis?.InvestYield ?? '',
    location_analysis_point: analysis?.InvestmentLocationAnalysisPoint ?? '',
    price_analysis_point: analysis?.InvestmentPriceAnalysisPoint ?? '',
    structural_condition_point: analysis?.InvestmentStructuralConditionPoint ?? '',
    from_who: getWhoFrom(t, answer?.FromWhoInt),
  };
}
