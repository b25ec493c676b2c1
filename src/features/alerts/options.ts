import { PriceType } from '@/core/domain/listings';
import { optionList, roomClassList, type SelectOption } from '@/core/options';
import { ValuationType } from '@/core/reference';
import type { LanguageFile } from '@/locales';

// The values are the service's codes for an alert's criteria. They differ from those of the listing search.

/** The code of "All" for publishers and statuses, and in the filters of the alert list. */
export const ANY = 0;
/** The code of "All" for room counts and age classes. */
export const ANY_CLASS = 5;

export const Publisher = { Owner: 1, Agent: 2 } as const;
export const ListingStatus = { Live: 1, Delisted: 2 } as const;

export const alertTypeList = optionList([
  ['value_filter_model_1', PriceType.Sale],
  ['value_filter_model_2', PriceType.Rent],
]);

export const alertRealEstateList = optionList([
  ['valuation_res', ValuationType.Housing],
  ['value_filter_property_land', ValuationType.LandPlot],
  ['value_filter_property_commercial', ValuationType.Commercial],
]);

export const alertPublisherList = optionList([
  ['list_owner', Publisher.Owner],
  ['list_agent', Publisher.Agent],
  ['value_filter_not', ANY],
]);

export const alertStatusList = optionList([
  ['alarm_live', ListingStatus.Live],
  ['alarm_outaction', ListingStatus.Delisted],
  ['value_filter_not', ANY],
]);

const alertRealEstateCategoryList = optionList([
  ['Daire', 1],
  ['Müstakil', 3],
  ['value_filter_not', 4],
]);

const alertCommercialCategoryList = optionList([
  ['value_filter_ofis_flat2', 1],
  ['value_filter_ofis_store', 4],
  ['value_filter_not', 5],
]);

const alertPlotLandCategoryList = optionList([
  ['value_filter_housing', 1],
  ['value_filter_land', 2],
]);

const alertCommercialSectionList = optionList([
  ['value_filter_section1', 1],
  ['value_filter_section2', 2],
  ['value_filter_section3', 3],
  ['value_filter_not', ANY_CLASS],
]);

export function alertYearList(t: LanguageFile): SelectOption<number>[] {
  const ages = ['0-4', '5-10', '11-15', '16+'].map((label, index) => ({ label, value: index + 1 }));
  return [...ages, { label: t.locale.value_filter_not, value: ANY_CLASS }];
}

export const alertLandscapeList = optionList([
  ['propertyManzaraCity', 50],
  ['propertyManzaraNature', 60],
  ['propertyManzaraLake', 70],
  ['propertyManzaraSea', 80],
]);

export const alertPossibilitiesList = optionList([
  ['Site İçerisinde', 0],
  ['Havuz', 1],
  ['Kapalı Havuz', 2],
  ['outdoor_parking', 3],
  ['Kapalı Otopark', 4],
  ['Asansör', 5],
  ['Jeneratör', 6],
  ['Güvenlik', 7],
]);

interface KindTables {
  categories(t: LanguageFile): SelectOption<number>[];
  defaultCategory: number;
  /** Missing for land. The wizard then asks for neither rooms nor an age. */
  rooms?(t: LanguageFile, countryId?: number): SelectOption<number>[];
}

const kindTables: Partial<Record<number, KindTables>> = {
  [ValuationType.Housing]: {
    categories: alertRealEstateCategoryList,
    defaultCategory: 4,
    rooms: roomClassList,
  },
  [ValuationType.Commercial]: {
    categories: alertCommercialCategoryList,
    defaultCategory: 5,
    rooms: alertCommercialSectionList,
  },
  [ValuationType.LandPlot]: { categories: alertPlotLandCategoryList, defaultCategory: 1 },
};

export const tablesOfKind = (kind: number | undefined) => (kind === undefined ? undefined : kindTables[kind]);
