import dayjs from 'dayjs';
import type { LanguageFile, TextKey } from '@/locales';
import type { SelectOption } from './selectOption';

/** The dates are local calendar days, "YYYY-MM-DD". */
export interface DateRangePreset extends SelectOption<number> {
  startDate: string;
  endDate: string;
}

/**
 * The same day of the month, some months earlier. If that month is too short, its last day (28 February for 31 March).
 */
export function dayMonthsBefore(today: Date, months: number): string {
  return dayjs(today).subtract(months, 'month').format('YYYY-MM-DD');
}

export function dateRangesEnding(today: Date): [label: TextKey, startDate: string, endDate: string][] {
  const year = today.getFullYear();
  const monthsAgo = (months: number) => dayMonthsBefore(today, months);
  const end = monthsAgo(0);
  return [
    ['Last 1 Month', monthsAgo(1), end],
    ['Last 2 Months', monthsAgo(2), end],
    ['Last 4 Months', monthsAgo(4), end],
    ['Last 6 Months', monthsAgo(6), end],
    ['This Year', `${year}-01-01`, end],
    ['Last Year', `${year - 1}-01-01`, `${year - 1}-12-31`],
    ['Last 3 Years', monthsAgo(36), end],
    ['Last 4 Years', monthsAgo(48), end],
  ];
}

export function comparableDateList(t: LanguageFile, today: Date): DateRangePreset[] {
  return dateRangesEnding(today).map(([key, startDate, endDate], value) => ({
    label: t.locale[key],
    value,
    startDate,
    endDate,
  }));
}
