import { PriceType } from '@/core/domain/listings';
import { ALL, optionList } from '@/core/options';
import { ValuationType } from '@/core/reference';
import { ALL_KINDS } from '@/services/valuationList';

export const valuationsRealEstateList = optionList([
  ['all', ALL_KINDS],
  ['valuation_res', ValuationType.Housing],
  ['value_filter_property_land', ValuationType.LandPlot],
  ['value_filter_property_commercial', ValuationType.Commercial],
]);

export const valuationsPriceList = optionList([
  ['value_filter_model_12', PriceType.Sale],
  ['value_filter_model_22', PriceType.Rent],
]);

export const valuationsCommercialTypeList = optionList([
  ['value_filter_ofis_flat2', 1],
  ['value_filter_ofis_flat', 6],
  ['value_filter_ofis_house', 3],
  ['value_filter_ofis_store', 4],
  ['value_filter_ofis_osb', 2],
  ['value_filter_not', 5],
]);

export const valuationsLandTypeList = optionList([
  ['value_filter_housing', 1],
  ['value_filter_land', 2],
  ['value_filter_not', 3],
]);

export const contactStatusList = optionList<boolean | typeof ALL>([
  ['any', ALL],
  ['has_contact', true],
  ['no_contact', false],
]);
