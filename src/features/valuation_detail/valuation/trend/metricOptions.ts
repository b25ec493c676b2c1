import { optionList, type SelectOption } from '@/core/options';
import type { TrendMetricField } from '@/core/records/trend';
import type { LanguageFile } from '@/locales';

type Index = Extract<TrendMetricField, 'IndexSale' | 'IndexRent'>;

/** The choice between sale and rent. Each is represented by its index field. */
export const competitionSelectiveTypeList = optionList<Index>([
  ['propertySale', 'IndexSale'],
  ['propertyRent', 'IndexRent'],
]);

/** The metrics of the chosen side. */
export function competitionSelectiveAnalyseList(t: LanguageFile, index: Index): SelectOption<TrendMetricField>[] {
  const side = index === 'IndexSale' ? 'Sale' : 'Rent';
  return optionList<TrendMetricField>([
    ['value_filter_analysis_00', index],
    ['value_filter_analysis_1', `UnitPriceFor${side}`],
    ['value_filter_analysis_3', `PriceFor${side}`],
    ['value_filter_analysis_5', 'Amortization'],
  ])(t);
}

export const competitionSelectiveAnalyseListShort = (t: LanguageFile, index: Index) =>
  competitionSelectiveAnalyseList(t, index).slice(0, 2);
