import type { LanguageFile } from '@/locales';
import {
  ALL,
  type CurrencyOption,
  comparableAreaList,
  comparableCreditList,
  comparableDefaultRoomList,
  comparableDuplexList,
  comparableFloorList,
  comparableMinMaxList,
  comparableSiteList,
  comparableUsageStatusList,
  comparableViewList,
  comparableYearList,
  heatingSystemList,
  IN_COMPLEX,
  possibilityList,
  type SelectOption,
} from '../options';
import { allSelectBind, boundBind, multiSelectBind } from './choices';
import type { NumberFilterSet } from './filterOptions';
import { boundsSet, multipleSet, singleSet } from './sets';

/** The codes of "all" in two lists. A multiple choice does not offer them: to choose nothing there means "all". */
const ALL_FLOORS = 8;
const ALL_USAGES = 4;

const without = (options: SelectOption[], code: number) => options.filter(({ value }) => value !== code);

/** A building's facilities. "In a complex" is left out, because it has a filter set of its own, `site`. */
export const buildingPossibilities = (t: LanguageFile) => without(possibilityList(t), IN_COMPLEX);

export const moneySet = (label: string, { symbol }: CurrencyOption, options: NumberFilterSet['options']) =>
  boundsSet(`${label} (${symbol})`, options);

/** The sets that the searches for comparables and for investments share, with nothing chosen. */
export function listingSets(t: LanguageFile, currency: CurrencyOption, countryId: number | undefined) {
  const { locale } = t;

  return {
    room: multipleSet(locale.proDetailsRoom, []),
    roomCount: multipleSet(locale.proDetailsRoom, comparableDefaultRoomList()),
    bathroom: multipleSet(locale.proDetailBathroom, comparableDefaultRoomList()),
    area: boundsSet(locale.valuation_types_th6, comparableAreaList(t)),
    price: moneySet(locale.fiyat, currency, comparableMinMaxList(t, currency)),
    year: multipleSet(locale.YAŞ, comparableYearList(t)),
    floor: multipleSet(locale.land_fl, without(comparableFloorList(t), ALL_FLOORS)),
    duplex: singleSet(locale.Dubleks, comparableDuplexList(t), ALL),
    view: multipleSet(locale.step3_view_label, comparableViewList(t)),
    possibilities: multipleSet(locale.step3_poss_label, buildingPossibilities(t)),
    heatType: multipleSet(locale.valuation_housing_heat, heatingSystemList(t, countryId)),
    site: singleSet(locale['Site İçerisinde'], comparableSiteList(t), ALL),
    usageStatus: multipleSet(locale.valuation_usage_status, without(comparableUsageStatusList(t), ALL_USAGES)),
    credit: singleSet(locale.comparable_table_credit, comparableCreditList(t), ALL),
  };
}

export type ListingSets = ReturnType<typeof listingSets>;

/** The query parameters for the choices in these sets. The prices are in the currency in which the user typed them. */
export function listingSetsQuery(sets: ListingSets) {
  return {
    Rooms: multiSelectBind(sets.room),
    RoomCount: multiSelectBind(sets.roomCount),
    BathRooms: multiSelectBind(sets.bathroom),
    AreaMin: boundBind(sets.area, 'minimum'),
    AreaMax: boundBind(sets.area, 'maximum'),
    PriceMin: boundBind(sets.price, 'minimum'),
    PriceMax: boundBind(sets.price, 'maximum'),
    Ages: multiSelectBind(sets.year),
    FloorSegments: multiSelectBind(sets.floor),
    AttributeDuplex: allSelectBind(sets.duplex),
    Views: multiSelectBind(sets.view),
    Attributes: multiSelectBind(sets.possibilities),
    HeatTypes: multiSelectBind(sets.heatType),
    InBuildingComplex: allSelectBind(sets.site),
    UsageStatuses: multiSelectBind(sets.usageStatus),
    AttributeBankCredit: allSelectBind(sets.credit),
  };
}
