import type { DateRangePreset, MinMaxOption, OptionValue, SelectOption } from '../options';

interface FilterRow {
  label?: string;
  /** A hidden set is not shown and returns to its default. The query still sends that default. */
  isHide?: boolean;
  isDisable?: boolean;
  /** Which sub-tabs of the trend analysis show the set: `investment` is the investment sub-tab, `trend` all others. */
  list?: 'trend' | 'investment' | 'all';
}

export interface SingleSelectFilterSet extends FilterRow {
  type?: undefined;
  multiselect?: false;
  options: SelectOption[];
  selected?: SelectOption | null;
  defaultValue?: SelectOption;
}

export interface MultiSelectFilterSet extends FilterRow {
  type?: undefined;
  multiselect: true;
  options: SelectOption[];
  selected?: SelectOption[];
  defaultValue?: SelectOption | OptionValue[];
}

export type SelectFilterSet = SingleSelectFilterSet | MultiSelectFilterSet;

/** A pair of number fields. What the user typed is in the options' `value`. */
export interface NumberFilterSet extends FilterRow {
  type: 'numbertext';
  options: MinMaxOption[];
}

export interface DateFilterSet extends FilterRow {
  type: 'date';
  options?: DateRangePreset[];
  selected?: (SelectOption & Pick<DateRangePreset, 'startDate' | 'endDate'>) | null;
}

/** The selected contact, by name and id. When the user clears the field, the label is empty and the value is null. */
export interface ContactFilterSet extends FilterRow {
  type: 'contact';
  selected?: SelectOption<string | number | null> | null;
}

export interface DividerFilterSet extends FilterRow {
  type: 'divider';
}

/** A note between the rows. `label` is its text. */
export interface DescriptionFilterSet extends FilterRow {
  type: 'description';
}

export type FilterOptionSet =
  SelectFilterSet | DescriptionFilterSet | NumberFilterSet | DateFilterSet | ContactFilterSet | DividerFilterSet;

/** A filter screen's sets by key, in display order. */
export type FilterOptions = Record<string, FilterOptionSet>;
