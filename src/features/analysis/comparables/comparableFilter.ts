import dayjs from 'dayjs';
import type { FilterRules } from '@/components';
import { PriceType } from '@/core/domain/listings';
import {
  buildingPossibilities,
  type DateFilterSet,
  type DividerFilterSet,
  dateChoice,
  dividerSet,
  type ListingSets,
  listingSets,
  type SingleSelectFilterSet,
  singleSet,
} from '@/core/filters';
import {
  ALL,
  type CurrencyOption,
  comparableCommercialCategoryList,
  comparableControlList,
  comparableHousingCategoryList,
  comparableLandCategoryList,
  comparableLandPossibilityList,
  comparableRealEstateList,
  comparableTypeList,
  comparableVerificationList,
  dayMonthsBefore,
  type OptionValue,
} from '@/core/options';
import { Countries, ValuationType } from '@/core/reference';
import type { LanguageFile } from '@/locales';

export type ComparableFilter = ListingSets & { date: DateFilterSet } & Record<
    'type' | 'realEstate' | 'category' | 'control' | 'verification',
    SingleSelectFilterSet
  > &
  Record<`divider${'' | 2 | 3 | 4 | 5 | 6 | 8}`, DividerFilterSet>;

/** What the filter's sets and their defaults depend on. */
export interface FilterSubject {
  /** "YYYY-MM-DD". */
  today: string;
  currency: CurrencyOption;
  countryId: number | undefined;
  /** Set by the home screen to list only published listings. */
  homeListingActive?: boolean;
  /** Set by the home screen to list only the listings from this day on, as "YYYY-MM-DD". */
  homeStartDate?: string;
}

/** Returns the categories of a kind of property. The last option stands for all of them. */
function categorySet(t: LanguageFile, kind: OptionValue | undefined): SingleSelectFilterSet {
  const others = kind === ValuationType.Commercial ? comparableCommercialCategoryList : comparableLandCategoryList;
  const options = kind === ValuationType.Housing ? comparableHousingCategoryList(t) : others(t);
  return singleSet(t.locale.value_filter_category, options, options.at(-1)?.value);
}

/** Shows only the filter sets that apply to the chosen kind of property. */
function shapedForKind(filter: ComparableFilter, t: LanguageFile, countryId: number | undefined): ComparableFilter {
  const kind = filter.realEstate.selected?.value;
  const isHousing = kind === ValuationType.Housing;
  const isLand = kind === ValuationType.LandPlot;
  // In Turkey, a home's rooms are given as a type, such as "3+1".
  const hasRoomTypes = isHousing && countryId === Countries.Turkey;
  const shown = <Key extends keyof ComparableFilter>(key: Key, isShown: boolean) => ({
    ...filter[key],
    isHide: !isShown,
  });

  return {
    ...filter,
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
      label: isLand ? t.locale.valuation_housing_facilities : t.locale.step3_poss_label,
      options: isLand ? comparableLandPossibilityList(t) : buildingPossibilities(t),
    },
  };
}

/** The filter before the user changes it: homes for sale, listed within the last month. */
export function initialComparableFilter(t: LanguageFile, subject: FilterSubject): ComparableFilter {
  const { locale } = t;
  const { today, currency, countryId, homeListingActive, homeStartDate } = subject;
  const { room, roomCount, bathroom, area, price, site, usageStatus, credit, ...building } = listingSets(
    t,
    currency,
    countryId,
  );
  const range = { startDate: homeStartDate || dayMonthsBefore(dayjs(today).toDate(), 1), endDate: today };

  const filter: ComparableFilter = {
    date: {
      type: 'date',
      label: locale.comparable_daterange,
      selected: dateChoice(range, homeStartDate ? 'custom' : 'last_1_month'),
    },
    divider2: dividerSet,
    type: singleSet(locale.layout_valuation_bb_list2, comparableTypeList(t), PriceType.Sale),
    realEstate: singleSet(locale.comparable_table_property, comparableRealEstateList(t), ValuationType.Housing),
    category: categorySet(t, ValuationType.Housing),
    divider6: dividerSet,
    room,
    roomCount,
    bathroom,
    divider3: dividerSet,
    area,
    divider8: dividerSet,
    price,
    divider: dividerSet,
    ...building,
    divider4: dividerSet,
    site,
    usageStatus,
    credit,
    divider5: dividerSet,
    control: singleSet(locale.alarm_active, comparableControlList(t), homeListingActive === undefined ? ALL : true),
    verification: singleSet(locale.active_listings, comparableVerificationList(t), ALL),
  };
  return shapedForKind(filter, t, countryId);
}

export function comparableFilterRules(
  t: LanguageFile,
  subject: FilterSubject,
): FilterRules<ComparableFilter> & { defaults: ComparableFilter } {
  const shaped = (filter: ComparableFilter) => shapedForKind(filter, t, subject.countryId);

  return {
    defaults: initialComparableFilter(t, subject),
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
