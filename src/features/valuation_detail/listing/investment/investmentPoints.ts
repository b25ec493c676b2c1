import { listingArea } from '@/core/domain/listings';
import type { LanguageOption } from '@/core/options';
import type { ComparableDetailRecord, InvestmentAnalysisRecord } from '@/core/records/listing';
import { fillPlaceholders, type LanguageFile, Languages, type TextKey } from '@/locales';
import { usageText } from '../listingRules';

export interface InvestmentPointKey {
  name: string;
  /** The value as a text, such as "+12%". A yes-or-no row has only a mark instead. */
  text?: string;
  /** Whether the row counts in favour of the investment or against it. `undefined` for a plain score. */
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

interface Comparison {
  field: Field;
  better: 'higher' | 'lower';
  /** The sentences for a value above and below that of similar properties. */
  sentences: readonly [above: TextKey, below: TextKey];
  /** The unit of the difference. The default is per cent. */
  unit?: (t: LanguageFile) => string;
}

const differs = ['investmentscore_percent_high', 'investmentscore_percent_low'] as const;

// biome-ignore format: a table
const comparisons = {
  Yield: { field: 'InvestYield', better: 'higher', sentences: differs },
  UnitPriceForSale: { field: 'InvestUnitPriceSale', better: 'lower', sentences: differs },
  Compare: { field: 'InvestPriceComparison', better: 'lower', sentences: ['investmentscore_percent_price_high', 'investmentscore_percent_price_low'] },
  UnitPriceForRent: { field: 'InvestUnitPriceRent', better: 'higher', sentences: ['investmentscore_percent_rent_high', 'investmentscore_percent_rent_low'] },
  Age: { field: 'InvestAge', better: 'lower', sentences: ['investmentscore_percent_age_high', 'investmentscore_percent_age_low'], unit: (t) => ` ${t.locale.yaş}` },
  Facilities: { field: 'InvestFacilities', better: 'higher', sentences: ['investmentscor_facilities_high', 'investmentscor_facilities_low'], unit: () => '' },
  Area: { field: 'InvestArea', better: 'higher', sentences: differs },
  UsageStatus: { field: 'InvestUsageStatus', better: 'lower', sentences: ['investmentscore_percent_unitprice_high', 'investmentscore_percent_unitprice_low'] },
} satisfies Record<string, Comparison>;

/** The sentence that explains a comparison; empty when it shows no difference. */
export function getPointInfo(
  analysis: InvestmentAnalysisRecord,
  key: keyof typeof comparisons,
  t: LanguageFile,
  language: Pick<LanguageOption, 'value'>,
): string {
  const { field, sentences, unit }: Comparison = comparisons[key];
  const value = analysis[field];
  if (!value) return '';

  const size = Math.abs(value);
  const percentage = language.value === Languages.Tr ? `%${size}` : `${size}%`;
  const amount = unit ? `${size}${unit(t)}` : percentage;
  return fillPlaceholders(t.locale[sentences[value > 0 ? 0 : 1]], { percent: amount, facilities: amount });
}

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
    key: keyof typeof comparisons,
    label: TextKey,
    detail?: string | number,
  ): InvestmentPointKey[] => {
    const { field, better, unit }: Comparison = comparisons[key];
    const value = analysis[field];
    if (!value) return [];
    return [
      {
        name: named(label, detail),
        text: `${value > 0 ? '+' : ''}${value}${unit?.(t) ?? '%'}`,
        isGood: value > 0 === (better === 'higher'),
        info: getPointInfo(analysis, key, t, language),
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
      comparison('Yield', 'investment_yield_property'),
      comparison('UnitPriceForSale', 'value_filter_analysis_1'),
      comparison('Compare', 'comparables'),
      comparison('UnitPriceForRent', 'value_filter_analysis_2'),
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
      comparison('Age', 'valuation_housing_building', age),
      comparison('Facilities', 'layout_location'),
      comparison('Area', 'valuation_housing_gross', area ? `${area} m²` : undefined),
      comparison('UsageStatus', 'valuation_usage_status', usageText(t, listing)),
    ]),
  ];
}
