import type { SingleSelectFilterSet } from '@/core/filters';
import { optionList } from '@/core/options';
import { ValuationType } from '@/core/reference';
import type { LanguageFile } from '@/locales';

export const SMART_SORTING = 1;
export const ALL_TYPES = 0;

export const agentsSortList = optionList([
  ['opportunity_pill40', SMART_SORTING],
  ['opportunity_pill41', 2],
  ['opportunity_pill42', 3],
  ['opportunity_pill45', 7],
  ['opportunity_pill43', 4],
  ['opportunity_pill44', 5],
]);

const agentPropertyTypeList = optionList([
  ['any', ALL_TYPES],
  ['valuation_res', ValuationType.Housing],
  ['value_filter_property_land', ValuationType.LandPlot],
  ['value_filter_property_commercial', ValuationType.Commercial],
]);

export function agentFilter(t: LanguageFile, propertyType: number): { propertyType: SingleSelectFilterSet } {
  const options = agentPropertyTypeList(t);
  const selected = options.find(({ value }) => value === propertyType);
  return { propertyType: { label: t.locale.alarm_filter, options, selected } };
}
