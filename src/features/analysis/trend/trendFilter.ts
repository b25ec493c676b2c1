/*
 * Defines the filter behind the trend sub-tabs and reduces it to the selection they read.
 * `getFilter` builds the default sets for a kind of property, `shapedForCategory` and `isSetShown`
 * decide which of them are visible, and `selectionOf` takes out the chosen values. Land has no
 * room or age set, so `selectionOf` fills in the codes for "all" and later code need not know the
 * difference. One filter object serves all the sub-tabs, and each set's `list` says which group it
 * belongs to.
 */
import type { FilterOptionSet, NumberFilterSet, SingleSelectFilterSet } from '@/core/filters';
import {
  type CurrencyOption,
  comparableHousingCategoryList,
  comparableSectionList,
  type OptionValue,
  priceStepOf,
  roomClassList,
  type SelectOption,
} from '@/core/options';
import type { TrendDimension, TrendRecord } from '@/core/records/trend';
import { Countries, LandValuationType } from '@/core/reference';
import { type LanguageFile, Languages } from '@/locales';
import {
  AllOf,
  breakdownsList,
  breakdownsListCommercial,
  breakdownsListLand,
  isLand,
  optionOf,
  RealEstate,
  type TrendStatus,
  type TrendSubTabValue,
  trendCommercialCategoryList,
  trendLandCategoryList,
  trendStatusTypeList,
  trendYearList,
} from './trendOptions';

interface Choice<Value extends OptionValue> extends SingleSelectFilterSet {
  selected: SelectOption<Value>;
}

export type TrendFilter = {
  status: Choice<TrendStatus>;
  category: Choice<number>;
  /**
   * The divider, the rooms and the age are absent for land, so code that reads them must allow for
   * `undefined`.
   */
  divider?: FilterOptionSet;
  room?: Choice<number>;
  year?: Choice<number>;
  breakdown: Choice<TrendDimension>;
  budget: NumberFilterSet;
  description: FilterOptionSet;
};

interface FilterSubject {
  kind: RealEstate;
  status: TrendStatus;
  countryId: number | undefined;
  currency: CurrencyOption | null;
}

/**
 * `value` should be one of `options`, or the selected option has an empty label. The `list` puts
 * the set in the group that `isSetShown` shows outside the investment sub-tab.
 */
function choice<Value extends OptionValue>(label: string, options: SelectOption<Value>[], value: Value): Choice<Value> {
  return { label, options, selected: optionOf(options, value), list: 'trend' };
}

function setsOfKind(t: LanguageFile, { kind, countryId }: FilterSubject) {
  const { locale } = t;
  if (isLand(kind)) {
    // The land category is hidden, but its value still matters: it is what separates a plot from a
    // field in the request.
    const type = kind === RealEstate.Plot ? LandValuationType.Plot : LandValuationType.Land;
    return {
      category: { ...choice(locale.value_filter_category, trendLandCategoryList(t), type), isHide: true },
      breakdown: choice(locale.value_distribution_broke, breakdownsListLand(t), 'AreaSegment'),
    };
  }

  // Commercial property uses the `room` set for sections. Its default must then be
  // `AllOf.Sections`, which is 4, and not the 5 of `AllOf.Rooms`.
  const isCommercial = kind === RealEstate.Commercial;
  return {
    category: isCommercial
      ? choice(locale.value_filter_category, trendCommercialCategoryList(t), AllOf.Commercial)
      : choice(locale.value_filter_category, comparableHousingCategoryList(t), AllOf.Housing),
    divider: { type: 'divider', list: 'trend' } as const,
    room: isCommercial
      ? choice(locale.value_filter_section, comparableSectionList(t), AllOf.Sections)
      : choice(locale.value_filter_rooms, roomClassList(t, countryId), AllOf.Rooms),
    year: choice(locale.value_filter_age, trendYearList(t), AllOf.Years),
    breakdown: choice(
      locale.value_distribution_broke,
      isCommercial ? breakdownsListCommercial(t) : breakdownsList(t),
      'HouseType',
    ),
  };
}

/** The filter before the user changes it. The modal shows the sets in this order. */
export function getFilter(t: LanguageFile, subject: FilterSubject): TrendFilter {
  const { kind, status, countryId, currency } = subject;
  // Without a currency the label ends in empty brackets.
  const budget = { label: `${t.locale.budget} (${currency?.symbol ?? ''})`, amount: priceStepOf(currency?.value) };

  return {
    // In Turkey the user makes this choice in the screen's header.
    status: {
      ...choice(t.locale.value_filter_model, trendStatusTypeList(t), status),
      isHide: isLand(kind) || countryId === Countries.Turkey,
    },
    ...setsOfKind(t, subject),
    budget: {
      type: 'numbertext',
      options: [{ ...budget, key: 'maximum', value: '0', currency: true }],
      list: 'investment',
    },
    description: { type: 'description', label: t.locale.budget_description, list: 'investment' },
  };
}

/** Hotels, fuel stations, workshops, warehouses and factories. */
const CATEGORIES_WITHOUT_ROOMS = [7, 8, 9, 10, 11];

/** Hides the rooms and the age where the chosen category has none. */
export function shapedForCategory(filter: TrendFilter): TrendFilter {
  const { category, room, year } = filter;
  const isHide = CATEGORIES_WITHOUT_ROOMS.includes(category.selected.value);
  // `isHide` is written in both directions, so the sets return when the user goes back to a
  // category with rooms. Land has neither set and gets the same filter object back.
  return room && year ? { ...filter, room: { ...room, isHide }, year: { ...year, isHide } } : filter;
}

/** Whether a sub-tab's filter modal shows a set. The sub-tabs share one filter, but each shows only a part of it. */
export function isSetShown(subTab: TrendSubTabValue, set: FilterOptionSet, key: string): boolean {
  if (set.list !== (subTab === 'investment' ? 'investment' : 'trend')) return false;
  return key !== 'breakdown' || subTab === 'breakdowns';
}

/** What is chosen in the header and the filter, as the request and the sub-tabs read it. */
export interface TrendSelection {
  realEstate: SelectOption<RealEstate>;
  status: SelectOption<TrendStatus>;
  category: SelectOption<number>;
  /**
   * The section code for commercial property.
   */
  rooms: number;
  buildYear: number;
  /**
   * Also the key of the answer's list that `breakdownRows` reads.
   */
  dimension: TrendDimension;
  /** In the display currency. 0 means that there is none. */
  budget: number;
}

export interface SubTabProps {
  trend: TrendRecord;
  selection: TrendSelection;
}

export function selectionOf(realEstate: SelectOption<RealEstate>, filter: TrendFilter): TrendSelection {
  // The budget is typed text, so an empty or unreadable value becomes 0, which means no budget.
  return {
    realEstate,
    status: filter.status.selected,
    category: filter.category.selected,
    rooms: filter.room?.selected.value ?? AllOf.Rooms,
    buildYear: filter.year?.selected.value ?? AllOf.Years,
    dimension: filter.breakdown.selected.value,
    budget: Number(filter.budget.options[0]?.value) || 0,
  };
}

/** "Residential For Sale". Turkish puts the status first. */
export function getQueryText(
  { realEstate, category, status }: TrendSelection,
  language: Languages,
  statusWord = status.label,
): string {
  // Each kind is compared with the "all" code of its own list. Land codes are 1 and 2 and never
  // equal 4, so land is named by its category label.
  const allCategories = realEstate.value === RealEstate.Commercial ? AllOf.Commercial : AllOf.Housing;
  const subject = category.value === allCategories ? realEstate.label : category.label;
  return language === Languages.Tr ? `${statusWord} ${subject}` : `${subject} ${statusWord}`;
}
