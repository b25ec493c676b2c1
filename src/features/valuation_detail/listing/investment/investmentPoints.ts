import { listingArea } from '@/core/domain/listings';
import type { LanguageOption } from '@/core/options';
import type { ComparableDetailRecord, InvestmentAnalysisRecord } from '@/core/records/listing';
import { fillPlaceholders, type LanguageFile, Languages, type TextKey } from '@/locales';
import { usageText } from '../listingRules';

export interface InvestmentPointKey {
  name: string;
  /** The value as it is written. A yes-or-no row has only its mark. */
  text?: string;
  /** Whether the row speaks for the investment. A plain score does neither. */
  isGood?: boolean;
  /** A sentence that explains the value. */
  info?: string;
}

export interface InvestmentPointGroup {
  head: string;
  /** From 0 to 100. */
  point: number | undefined;
  keys: InvestmentPointKey[];
}

type Field = keyof InvestmentAnalysisRecord;

/** How a comparison is put into words, for a value above and below that of similar properties. */
const sentences = {
  percent: ['investmentscore_percent_high', 'investmentscore_percent_low'],
  rent: ['investmentscore_percent_rent_high', 'investmentscore_percent_rent_low'],
  price: ['investmentscore_percent_price_high', 'investmentscore_percent_price_low'],
  usage: ['investmentscore_percent_unitprice_high', 'investmentscore_percent_unitprice_low'],
  age: ['investmentscore_percent_age_high', 'investmentscore_percent_age_low'],
  facilities: ['investmentscor_facilities_high', 'investmentscor_facilities_low'],
} as const satisfies Record<string, [TextKey, TextKey]>;

/** The four groups behind a listing's score. A comparison that shows no difference has no row. */
export function getPoints(
  listing: ComparableDetailRecord,
  t: LanguageFile,
  language: Pick<LanguageOption, 'value'>,
): InvestmentPointGroup[] {
  const { InvestmentAnalysis: analysis, BuildYear } = listing;
  if (!analysis) return [];

  const age = BuildYear ? new Date().getFullYear() - BuildYear : 0;
  const area = listingArea(listing);
  const named = (label: TextKey, detail?: string | number | null) => t.locale[label] + (detail ? ` (${detail})` : '');

  const comparison = (
    name: string,
    field: Field,
    better: 'higher' | 'lower',
    sentence: keyof typeof sentences,
    unit = '%',
  ): InvestmentPointKey[] => {
    const value = analysis[field];
    if (!value) return [];
    const size = Math.abs(value);
    const amount = unit === '%' && language.value === Languages.Tr ? `%${size}` : `${size}${unit}`;
    const wording = t.locale[sentences[sentence][value > 0 ? 0 : 1]];
    return [
      {
        name,
        text: `${value > 0 ? '+' : ''}${value}${unit}`,
        isGood: value > 0 === (better === 'higher'),
        info: fillPlaceholders(wording, { percent: amount, facilities: amount }),
      },
    ];
  };
  const score = (name: string, field: Field): InvestmentPointKey[] => {
    const text = analysis[field]?.toFixed(0);
    return text ? [{ name, text }] : [];
  };
  const amenity = (label: TextKey, field: Field) => [{ name: named(label), isGood: (analysis[field] ?? 0) > 0 }];
  const group = (head: TextKey, field: Field, rows: InvestmentPointKey[][]) => ({
    head: named(head),
    point: analysis[field] ?? undefined,
    keys: rows.flat(),
  });

  return [
    group('PriceAnalysis', 'InvestmentPriceAnalysisPoint', [
      comparison(named('investment_yield_property'), 'InvestYield', 'higher', 'percent'),
      comparison(named('value_filter_analysis_1'), 'InvestUnitPriceSale', 'lower', 'percent'),
      comparison(named('comparables'), 'InvestPriceComparison', 'lower', 'price'),
      comparison(named('value_filter_analysis_2'), 'InvestUnitPriceRent', 'higher', 'rent'),
    ]),
    group('investment_region', 'RegionalAnalysisTotalPoint', [
      score(named('investment_county', listing.CountyName), 'RegionalAnalysisCountyPoint'),
      score(named('investment_district', listing.DistrictName), 'RegionalAnalysisDistrictPoint'),
      score(named('investment_city', listing.CityName), 'RegionalAnalysisCityPoint'),
    ]),
    group('LocationAnalysis', 'InvestmentLocationAnalysisPoint', [
      amenity('Transportation', 'InvestTransportation'),
      amenity('School', 'InvestSchool'),
      amenity('Health', 'InvestHealth'),
      amenity('Green', 'InvestGreenAreas'),
      amenity('Sports', 'InvestSportsFacilities'),
      amenity('Entertainment', 'InvestEntertainment'),
    ]),
    group('step3_help_h4_structural', 'InvestmentStructuralConditionPoint', [
      comparison(named('valuation_housing_building', age), 'InvestAge', 'lower', 'age', ` ${t.locale.yaş}`),
      comparison(named('layout_location'), 'InvestFacilities', 'higher', 'facilities', ''),
      comparison(named('valuation_housing_gross', area && `${area} m²`), 'InvestArea', 'higher', 'percent'),
      comparison(named('valuation_usage_status', usageText(t, listing)), 'InvestUsageStatus', 'lower', 'usage'),
    ]),
  ];
}
