import { ALL, optionList, type SelectOption } from '@/core/options';
import { Countries, PriceType, ValuationType } from '@/core/reference';
import type { LanguageFile } from '@/locales';
import { ALL_KINDS } from '@/services/valuationList';

export const ALL_ROOMS = 5;

export const valuationsRealEstateList = optionList([
  ['value_filter_not', ALL_KINDS],
  ['valuation_res', ValuationType.Housing],
  ['value_filter_property_land', ValuationType.LandPlot],
  ['value_filter_property_commercial', ValuationType.Commercial],
]);

export const valuationsPriceList = optionList([
  ['value_filter_model_12', PriceType.Sale],
  ['value_filter_model_22', PriceType.Rent],
]);

const turkishRoomList = optionList([
  ['value_filter_rooms_1', 1],
  ['value_filter_rooms_2', 2],
  ['value_filter_rooms_3', 3],
  ['value_filter_rooms_4', 4],
  ['value_filter_not', ALL_ROOMS],
]);

const plainRoomList = optionList([
  ['one_room', 1],
  ['two_room', 2],
  ['three_room', 3],
  ['four_room', 4],
  ['value_filter_not', ALL_ROOMS],
]);

export function valuationsRoomList(t: LanguageFile, countryId: number | undefined): SelectOption<number>[] {
  const isPlain = countryId === undefined || countryId === Countries.Spain || countryId === Countries.Portugal;
  return isPlain ? plainRoomList(t) : turkishRoomList(t);
}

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
  ['all', ALL],
  ['has_contact', true],
  ['no_contact', false],
]);
