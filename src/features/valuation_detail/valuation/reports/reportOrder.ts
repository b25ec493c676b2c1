import type { SelectOption } from '@/core/options';
import { ValuationType } from '@/core/reference';
import { Languages, type TextKey } from '@/locales';

/**
 * The sections that a report can leave out, and whether each is chosen at first. The request sends all of them in this
 * sequence, even those for which the order form has no checkbox.
 */
export const defaultReportFeatures = {
  About: true,
  Certificates: true,
  Comparables: true,
  ComparablesSort: true,
  Demography: true,
  Elections: true,
  Expenses: true,
  ForRent: true,
  ForSale: true,
  Locations: true,
  LongtimeComparables: true,
  ShorttimeComparables: true,
  TrendGraph: true,
  RiskLandG1: true,
  FidLandAttribute: true,
  RiskLandForest: true,
  RiskLandAgriculture: true,
  RiskEnh: false,
  Enh: false,
  RiskFloodRiverNetwork: false,
  FloodAttribute: false,
  RiskTransformer: false,
  LandslideCode: false,
  PGA10: false,
};

export type ReportFeatures = typeof defaultReportFeatures;

export interface ReportOrderRequest {
  TasinmazId: number;
  Lang: string;
  Language: Languages;
  ReportFeatures: ReportFeatures;
  IsRent: boolean;
  UserId: string | undefined;
  WithDetail: true;
  CurrencyId: number | undefined;
}

/** One section of a report. A section without a `feature` is in every report: the user cannot leave it out. */
export type SectionRow = [label: TextKey, feature?: keyof ReportFeatures];

const marketSections: SectionRow[] = [
  ['new_feature_report4', 'LongtimeComparables'],
  ['new_feature_report6', 'ShorttimeComparables'],
  ['report_feature_14', 'ComparablesSort'],
];

/** The sections in groups, with a line between the groups. */
export function sectionGroups(category: number): SectionRow[][] {
  return [
    [
      ['report_feature_1'],
      ['report_feature_4'],
      ['report_feature_2'],
      ['consultant_yourAbout', 'About'],
      ['agent_certs', 'Certificates'],
    ],
    [
      ['report_feature_13', 'TrendGraph'],
      ['report_feature_3', 'Comparables'],
      ...(category === ValuationType.Commercial ? [] : marketSections),
    ],
    [
      ['heroDemographics', 'Demography'],
      ['report_feature_7', 'Expenses'],
      ['report_feature_10', 'Locations'],
      ['new_feature_report', 'ForSale'],
      ['new_feature_report2', 'ForRent'],
      ['new_feature_report5', 'Elections'],
    ],
    [
      ['land_use_map', 'RiskLandG1'],
      ['forest_area_map', 'RiskLandForest'],
      ['agricultural_area_map', 'RiskLandAgriculture'],
      ['power_transmission_line_map', 'RiskEnh'],
      ['transformer_location_map', 'RiskTransformer'],
      ['riverbed_map', 'RiskFloodRiverNetwork'],
      ['flood_risk', 'FloodAttribute'],
      ['landslide_risk', 'LandslideCode'],
      ['earthquake_risk', 'PGA10'],
    ],
  ];
}

export type ReportLanguage = SelectOption<string> & { id: Languages };

const english: ReportLanguage = { label: 'English', value: 'en', id: Languages.En };
const commonLanguages: ReportLanguage[] = [{ label: 'Türkçe', value: 'tr', id: Languages.Tr }, english];
const housingLanguages: ReportLanguage[] = [
  ...commonLanguages,
  { label: 'Español', value: 'es', id: Languages.Es },
  { label: 'Português', value: 'pt', id: Languages.Pt },
];

export const reportLanguages = (category: number) =>
  category === ValuationType.Housing ? housingLanguages : commonLanguages;

export const startingLanguage = (category: number, appLanguage: Languages) =>
  reportLanguages(category).find(({ id }) => id === appLanguage) ?? english;

/** The service has no codes for its refusals, so they are told apart by their words. */
export function orderFailureText(error: unknown): TextKey {
  const message = error instanceof Error ? error.message : '';
  if (/30 days/i.test(message)) return 'last_valuation_day_over';
  return /valuations below/i.test(message) ? 'valuation_point_below' : 'error';
}
