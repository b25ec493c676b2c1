import type { LanguageFile } from '@/locales';
import { FromWho, ValuationType } from '../reference';
import { optionList, type SelectOption } from './selectOption';

/**
 * A filter's choice "All" has this value if the service has no code for it. The query then does not send the filter.
 * If "All" has a number instead, that number is a server code and is sent.
 */
export const ALL = 'all';

export const comparableTypeList = optionList([
  ['for_rent', 2],
  ['for_sale', 1],
]);

export const comparableRealEstateList = optionList<ValuationType>([
  ['valuation_res', ValuationType.Housing],
  ['value_filter_property_land', ValuationType.LandPlot],
  ['value_filter_property_commercial', ValuationType.Commercial],
]);

export const comparableHousingCategoryList = optionList([
  ['value_filter_category_flat', 1],
  ['value_filter_category_house', 3],
  ['value_filter_not', 4],
]);

export const comparableLandCategoryList = optionList([
  ['value_filter_housing', 1],
  ['value_filter_land2', 3],
  ['value_filter_land3', 4],
  ['value_filter_land', 2],
  ['value_filter_not', 5],
]);

export const comparableCommercialCategoryList = optionList([
  ['value_filter_ofis_flat2', 1],
  ['value_filter_ofis_flat', 6],
  ['value_filter_ofis_house', 3],
  ['value_filter_ofis_store', 4],
  ['value_filter_ofis_osb', 2],
  ['value_filter_ofis_otel', 7],
  ['value_filter_ofis_yakit', 8],
  ['Devre Mülk', 9],
  ['value_filter_ofis_imalat', 10],
  ['Depo & Antrepo', 12],
  ['Yeme & İçme', 13],
  ['value_filter_not', 5],
]);

export const comparableSectionList = optionList([
  ['value_filter_section1', 1],
  ['value_filter_section2', 2],
  ['value_filter_section3', 3],
  ['value_filter_not', 4],
]);

export const comparableLandPossibilityList = optionList([
  ['Elektrik', 170],
  ['Su', 175],
  ['Yolu Açık', 180],
  ['Köşe Parsel', 185],
  ['İfraz Görmüş', 190],
  ['Denize Sıfır', 195],
  ['Denize Yakın', 200],
  ['close_to_the_road', 250],
]);

export const comparableViewList = optionList([
  ['Şehir', 50],
  ['Doğa', 60],
  ['Göl', 70],
  ['Deniz', 80],
  ['Boğaz', 90],
]);

const ageBandList = optionList([
  ['value_filter_age_2', 60],
  ['value_filter_age_3', 70],
  ['value_filter_age_4', 80],
  ['value_filter_age_5', 90],
]);

/** A building's age: single years up to four, then bands. */
export function comparableYearList(t: LanguageFile): SelectOption<number>[] {
  const years = [10, 20, 30, 40, 50].map((value, age) => ({ label: String(age), value }));
  return [...years, ...ageBandList(t)];
}

export const comparableFloorList = optionList([
  ['Giriş Altı', 1],
  ['Giriş', 2],
  ['Giriş Üstü', 3],
  ['Ara Kat', 4],
  ['Ara Üstü', 5],
  ['En Üst', 6],
  ['Ayrık', 7],
  ['value_filter_not', 8],
]);

export const comparableUsageStatusList = optionList([
  ['step2_owner', 1],
  ['step2_with_tenant', 2],
  ['step2_empty', 3],
  ['value_filter_not', 4],
]);

/**
 * The options 1 to 6 for a number of rooms or bathrooms. Turkish homes have room types such as "3+1" instead of a
 * number of rooms. The options for bathrooms are replaced once the service's own list has been loaded.
 */
export function comparableDefaultRoomList(): SelectOption<number>[] {
  return [1, 2, 3, 4, 5, 6].map((count) => ({ label: String(count), value: count }));
}

/** Each value is one or more `FromWhoInt` codes; 5 and 6 are further sources that have no name in the app. */
export const comparableSourceList = optionList<string>([
  ['comparable_owner_1', '1'],
  ['comparable_owner_2', '2,-1'],
  ['comparable_owner_3', '4'],
  ['comparable_owner_4', '3'],
  ['Diğer', '5,6'],
]);

type YesNoOrAll = boolean | typeof ALL;

export const comparableDuplexList = optionList<YesNoOrAll>([
  ['Evet', true],
  ['Hayır', false],
  ['value_filter_not', ALL],
]);

export const comparableDuplexListAlternative = optionList<boolean>([
  ['Evet', true],
  ['Hayır', false],
]);

export const comparableCreditList = optionList<YesNoOrAll>([
  ['value_filter_yes2', true],
  ['value_filter_no2', false],
  ['value_filter_not', ALL],
]);

export const comparableSiteList = optionList<YesNoOrAll>([
  ['value_filter_yes', true],
  ['value_filter_no', false],
  ['value_filter_not', ALL],
]);

export const comparableControlList = optionList<YesNoOrAll>([
  ['list_online', true],
  ['list_offline', false],
  ['value_filter_not', ALL],
]);

export const comparableVerificationList = optionList<number | typeof ALL>([
  ['value_filter_controlled', 1],
  ['value_filter_not', ALL],
]);

/** The source tab that shows the listings of every source. */
export const ALL_SOURCES = 5;

const sourceTabList = optionList([
  ['all', ALL_SOURCES],
  ['Sahibinden', FromWho.Owner],
  ['Emlak Ofisi', FromWho.Agent],
  ['Banka', FromWho.Bank],
  ['İnşaat Firması', FromWho.ConstructionCompany],
  ['Diğer', FromWho.Other],
]);

/** The source tabs above a list of comparables, each with its count. */
export function comparableTabbarList(
  t: LanguageFile,
  ...counts: [all?: number, owner?: number, agent?: number, bank?: number, company?: number, other?: number]
): SelectOption<number>[] {
  return sourceTabList(t).map(({ label, value }, i) => ({ label: `${label} ${counts[i] ?? 0}`, value }));
}
