import dayjs from 'dayjs';
import { ALL, type MinMaxOption } from '../options';
import type { MultiSelectFilterSet, NumberFilterSet, SingleSelectFilterSet } from './filterOptions';

/** The chosen values in the form that a query sends, "1,2,3"; `undefined` when nothing is chosen. */
export function multiSelectBind(set: MultiSelectFilterSet | undefined): string | undefined {
  return set?.selected?.map(({ value }) => value).join(',') || undefined;
}

/** The chosen value in the form that a query sends; `undefined` for "all". */
export function allSelectBind(set: SingleSelectFilterSet | undefined) {
  const value = set?.selected?.value;
  return value === ALL ? undefined : value;
}

/** The minimum or maximum of a number pair as a whole number; `undefined` when it is 0 or empty. */
export function boundBind(set: NumberFilterSet, end: MinMaxOption['key']): number | undefined {
  return Math.round(Number(set.options.find(({ key }) => key === end)?.value)) || undefined;
}

/** The `selected` value of a `DateFilterSet`, for two days given as "YYYY-MM-DD". */
export function dateChoice(range: { startDate: string; endDate: string }, value = 'date-range') {
  const label = [range.startDate, range.endDate].map((day) => dayjs(day).format('DD.MM.YYYY')).join(' - ');
  return { label, value, ...range };
}
