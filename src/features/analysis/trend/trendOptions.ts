/*
 * Holds the codes, option lists and wording that the filter, the request and the tables share. The
 * lists made with `optionList` pair a text key with a value and are called with the language file
 * to get labels. The values are the codes that selections carry, so changing one changes what is
 * requested, while the order affects only what is displayed. `sideOf` links a status to field
 * names, and `createTrendTypeList` picks the sub-tabs for a place.
 */
import { optionList, type SelectOption } from '@/core/options';
import type { TrendDimension } from '@/core/records/trend';
import { Countries, Levels } from '@/core/reference';
import type { LanguageFile } from '@/locales';

/** The kinds of property that a trend is shown for. The service knows plot and field as one category. */
export const RealEstate = { Housing: 1, Commercial: 2, Plot: 3, Field: 4 } as const;
/**
 * Shares its name with the object above, so one import serves as both value and type.
 */
export type RealEstate = (typeof RealEstate)[keyof typeof RealEstate];

export const isLand = (kind: RealEstate) => kind === RealEstate.Plot || kind === RealEstate.Field;

export type TrendStatus = 'sale' | 'rent';

/** The words for sale or rent, in the answer's field names and in the app's texts. */
export function sideOf(status: TrendStatus, { locale }: LanguageFile) {
  // `as const` keeps `side` as the literal "Sale" or "Rent". With a plain string, keys such as
  // `CountForSale` built from it would not type-check.
  return status === 'sale'
    ? ({
        side: 'Sale',
        word: locale.SATILIK,
        price: locale.fiyat,
        averagePrice: locale.average_price,
        meanPrice: locale.mean_price,
        unitPrice: locale.unit_price,
        averageUnitPrice: locale.average_unit_price,
        minimumUnitPrice: locale.minimum_unit_price,
        maximumUnitPrice: locale.maximum_unit_price,
      } as const)
    : ({
        side: 'Rent',
        word: locale.KİRALIK,
        price: locale.kira,
        averagePrice: locale.average_rent,
        meanPrice: locale.mean_rent,
        unitPrice: locale.unit_rent,
        averageUnitPrice: locale.average_unit_rent,
        minimumUnitPrice: locale.minimum_unit_rent,
        maximumUnitPrice: locale.maximum_unit_rent,
      } as const);
}

export type TrendSubTabValue =
  'trend' | 'investment' | 'averages' | 'priceChange' | 'breakdowns' | 'realizedTrans' | 'stock';
export type TrendSubTab = SelectOption<TrendSubTabValue>;

const subTabList = optionList<TrendSubTabValue>([
  ['layout_menu1', 'trend'],
  ['n_investment', 'investment'],
  ['value_promedio_menu', 'averages'],
  ['value_change21', 'priceChange'],
  ['value_below_menu', 'breakdowns'],
  ['sales', 'realizedTrans'],
  ['value_stockmenu', 'stock'],
]);

const worldSubTabList = optionList<TrendSubTabValue>([
  ['value_countries_2', 'priceChange'],
  ['value_stockmenu', 'stock'],
]);

export function createTrendTypeList(
  level: Levels | undefined,
  t: LanguageFile,
  countryId: number | undefined,
): TrendSubTab[] {
  if (level === Levels.World) return worldSubTabList(t);
  // False for a district and for an undefined level, which have no child regions to list.
  const hasRegions = level === Levels.Country || level === Levels.City || level === Levels.County;

  return subTabList(t).filter(({ value }) => {
    if (value === 'priceChange' || value === 'stock') return hasRegions;
    // Realized sales are offered only in Turkey. With the test above, a district in Spain keeps
    // four of the seven sub-tabs.
    return value !== 'realizedTrans' || countryId === Countries.Turkey;
  });
}

export const trendRealEstateList = optionList<RealEstate>([
  ['valuation_res', RealEstate.Housing],
  ['Arsa', RealEstate.Plot],
  ['Arazi', RealEstate.Field],
  ['value_filter_property_commercial', RealEstate.Commercial],
]);

export const trendStatusTypeList = optionList<TrendStatus>([
  ['for_sale', 'sale'],
  ['for_rent', 'rent'],
]);

/** The service's code for "all", which differs from list to list. */
export const AllOf = { Housing: 4, Commercial: 5, Rooms: 5, Sections: 4, Years: 5 } as const;

export const trendLandCategoryList = optionList([
  ['Arsa', 1],
  ['Arazi', 2],
]);

export const trendCommercialCategoryList = optionList([
  ['value_filter_ofis_flat2', 1],
  ['value_filter_ofis_flat', 6],
  ['value_filter_ofis_house', 3],
  ['value_filter_ofis_store', 4],
  ['value_filter_ofis_osb', 2],
  ['value_filter_ofis_atolye', 9],
  ['value_filter_ofis_depo', 10],
  ['value_filter_ofis_fabrika', 11],
  ['value_filter_not', AllOf.Commercial],
]);

export function trendYearList(t: LanguageFile): SelectOption<number>[] {
  // The code is the position counted from 1: "0-4" is 1 and "16+" is 4. The last entry must stay
  // fifth to match `AllOf.Years`.
  return ['0-4', '5-10', '11-15', '16+', t.locale.value_filter_not].map((label, index) => ({
    label,
    value: index + 1,
  }));
}

export const breakdownsList = optionList<TrendDimension>([
  ['comparable_table_room_count', 'HouseType'],
  ['comparable_table_heattype', 'Heating'],
  ['floor_segment', 'FloorSergment'],
  ['value_change223', 'Age'],
]);

export const breakdownsListLand = optionList<TrendDimension>([['value_distribution_byArea', 'AreaSegment']]);

/**
 * Adds the area segments to the four housing breakdowns, so the default `HouseType` is available
 * here too.
 */
export const breakdownsListCommercial = (t: LanguageFile) => [...breakdownsList(t), ...breakdownsListLand(t)];

/** Returns the option with this value. Only for values that the list is known to hold. */
export function optionOf<Value>(options: readonly SelectOption<Value>[], value: Value): SelectOption<Value> {
  // A value that is not found is kept with an empty label, so callers get an option in every case.
  return options.find((option) => option.value === value) ?? { label: '', value };
}
