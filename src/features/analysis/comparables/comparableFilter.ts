import dayjs from 'dayjs';
import type { FilterRules } from '@/components';
import {
  type DateFilterSet,
  type DividerFilterSet,
  dateChoice,
  type MultiSelectFilterSet,
  type NumberFilterSet,
  type SingleSelectFilterSet,
} from '@/core/filters';
import { PriceType } from '@/core/listings';
import {
  ALL,
  type CurrencyOption,
  comparableAreaList,
  comparableCommercialCategoryList,
  comparableControlList,
  comparableCreditList,
  comparableDefaultRoomList,
  comparableDuplexList,
  comparableFloorList,
  comparableHousingCategoryList,
  comparableLandCategoryList,
  comparableLandPossibilityList,
  comparableMinMaxList,
  comparableRealEstateList,
  comparableSiteList,
  comparableTypeList,
  comparableUsageStatusList,
  comparableVerificationList,
  comparableViewList,
  comparableYearList,
  heatingSystemList,
  IN_COMPLEX,
  type OptionValue,
  possibilityList,
  type SelectOption,
} from '@/core/options';
import { Countries, ValuationType } from '@/core/reference';
import type { LanguageFile } from '@/locales';

type Singles = 'type' | 'realEstate' | 'category' | 'duplex' | 'site' | 'credit' | 'control' | 'verification';
type Multiples =
  'room' | 'roomCount' | 'bathroom' | 'year' | 'floor' | 'view' | 'possibilities' | 'heatType' | 'usageStatus';

export type ComparableFilter = { date: DateFilterSet } & Record<Singles, SingleSelectFilterSet> &
  Record<Multiples, MultiSelectFilterSet> &
  Record<'area' | 'price', NumberFilterSet> &
  Record<`divider${'' | 2 | 3 | 4 | 5 | 6 | 8}`, DividerFilterSet>;

/** What a filter is built for. A change of any of these starts it afresh. */
export interface FilterSubject {
  currency: CurrencyOption;
  countryId: number | undefined;
  /** The home screen's wishes: only published listings, and from this day on ("YYYY-MM-DD"). */
  homeListingActive?: boolean;
  homeStartDate?: string;
}

/** The "all" entries of two lists, which a multiple choice says by choosing nothing. */
const ALL_FLOORS = 8;
const ALL_USAGES = 4;

const divider: DividerFilterSet = { type: 'divider' };

function single(label: string, options: SelectOption[], chosen: OptionValue | undefined): SingleSelectFilterSet {
  return { label, options, selected: options.find(({ value }) => value === chosen) };
}

function multiple(label: string, options: SelectOption[]): MultiSelectFilterSet {
  return { label, options, multiselect: true, selected: [] };
}

const without = (options: SelectOption[], code: number) => options.filter(({ value }) => value !== code);

/** Each kind has categories of its own, of which the last stands for all of them. */
function categorySet(t: LanguageFile, kind: OptionValue | undefined): SingleSelectFilterSet {
  const others = kind === ValuationType.Commercial ? comparableCommercialCategoryList : comparableLandCategoryList;
  const options = kind === ValuationType.Housing ? comparableHousingCategoryList(t) : others(t);
  return single(t.locale.value_filter_category, options, options.at(-1)?.value);
}

/** Shows the sets that the chosen kind of property has. The choices in the others stay, and are still sent. */
function shapedForKind(filter: ComparableFilter, t: LanguageFile, countryId: number | undefined): ComparableFilter {
  const kind = filter.realEstate.selected?.value;
  const isHousing = kind === ValuationType.Housing;
  const isLand = kind === ValuationType.LandPlot;
  // Turkish homes are counted in room types, such as "3+1".
  const hasRoomTypes = isHousing && countryId === Countries.Turkey;
  const shown = <Key extends keyof ComparableFilter>(key: Key, isShown: boolean) => ({
    ...filter[key],
    isHide: !isShown,
  });

  return {
    ...filter,
    type: shown('type', isHousing || isLand),
    room: shown('room', hasRoomTypes),
    roomCount: {
      ...shown('roomCount', !isLand && !hasRoomTypes),
      label: isHousing ? t.locale.proDetailsRoom : t.locale.section,
    },
    divider3: shown('divider3', !isLand),
    year: shown('year', !isLand),
    floor: shown('floor', !isLand),
    heatType: shown('heatType', !isLand),
    usageStatus: shown('usageStatus', !isLand),
    duplex: shown('duplex', isHousing),
    site: shown('site', isHousing),
    possibilities: {
      ...filter.possibilities,
      // Lying in a complex has the set `site`.
      options: isLand ? comparableLandPossibilityList(t) : without(possibilityList(t), IN_COMPLEX),
    },
  };
}

/** Homes for sale of the last month. */
export function initialComparableFilter(t: LanguageFile, subject: FilterSubject): ComparableFilter {
  const { locale } = t;
  const { currency, countryId, homeListingActive, homeStartDate } = subject;
  const range = {
    startDate: homeStartDate ?? dayjs().subtract(1, 'month').format('YYYY-MM-DD'),
    endDate: dayjs().format('YYYY-MM-DD'),
  };

  const filter: ComparableFilter = {
    date: {
      type: 'date',
      label: locale.comparable_daterange,
      selected: dateChoice(range, homeStartDate ? 'custom' : 'last_1_month'),
    },
    divider2: divider,
    type: single(locale.layout_valuation_bb_list2, comparableTypeList(t), PriceType.Sale),
    realEstate: single(locale.comparable_table_property, comparableRealEstateList(t), ValuationType.Housing),
    category: categorySet(t, ValuationType.Housing),
    divider6: divider,
    room: multiple(locale.proDetailsRoom, []),
    roomCount: multiple(locale.proDetailsRoom, comparableDefaultRoomList()),
    bathroom: multiple(locale.proDetailBathroom, comparableDefaultRoomList()),
    divider3: divider,
    area: { type: 'numbertext', label: locale.valuation_types_th6, options: comparableAreaList(t) },
    divider8: divider,
    price: {
      type: 'numbertext',
      label: `${locale.fiyat} (${currency.symbol})`,
      options: comparableMinMaxList(t, currency),
    },
    divider,
    year: multiple(locale.YAŞ, comparableYearList(t)),
    floor: multiple(locale.land_fl, without(comparableFloorList(t), ALL_FLOORS)),
    duplex: single(locale.Dubleks, comparableDuplexList(t), ALL),
    view: multiple(locale.step3_view_label, comparableViewList(t)),
    possibilities: multiple(locale.step3_poss_label, []),
    heatType: multiple(locale.valuation_housing_heat, heatingSystemList(t, countryId)),
    divider4: divider,
    site: single(locale['Site İçerisinde'], comparableSiteList(t), ALL),
    usageStatus: multiple(locale.valuation_usage_status, without(comparableUsageStatusList(t), ALL_USAGES)),
    credit: single(locale.comparable_table_credit, comparableCreditList(t), ALL),
    divider5: divider,
    control: single(locale.alarm_active, comparableControlList(t), homeListingActive === undefined ? ALL : true),
    verification: single(locale.active_listings, comparableVerificationList(t), ALL),
  };
  return shapedForKind(filter, t, countryId);
}

export function comparableFilterRules(t: LanguageFile, subject: FilterSubject): FilterRules<ComparableFilter> {
  const shaped = (filter: ComparableFilter) => shapedForKind(filter, t, subject.countryId);

  return {
    // The room lists of the last opening may have shown other sets than the baseline has, and the eraser compares them.
    opening: shaped,
    baseline: () => initialComparableFilter(t, subject),
    afterSelect: (filter, key) =>
      key === 'realEstate'
        ? shaped({ ...filter, category: categorySet(t, filter.realEstate.selected?.value) })
        : filter,
    roomKind: ({ realEstate, category }) => ({
      PropertyCategory: realEstate.selected?.value,
      PropertyType: category.selected?.value,
      Source: 1,
    }),
  };
}
