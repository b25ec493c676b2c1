import dayjs from 'dayjs';
import type { LanguageFile, TextKey } from '@/locales';
import type { SelectOption } from './selectOption';

/** The dates are local calendar days, "YYYY-MM-DD". */
export interface DateRangePreset extends SelectOption<number> {
  startDate: string;
  endDate: string;
}

/** Counting back keeps the day of the month; a day that the month lacks runs on into the next (31 March to 3 March). */
export function dateRangesEnding(today: Date): [label: TextKey, startDate: string, endDate: string][] {
  const day = (date: Date) => dayjs(date).format('YYYY-MM-DD');
  const year = today.getFullYear();
  const monthsAgo = (months: number) => day(new Date(year, today.getMonth() - months, today.getDate()));
  const end = day(today);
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

/** Fixed for the run, so that a filter left open past midnight still equals its reset baseline. */
const ranges = dateRangesEnding(new Date());

export function comparableDateList(t: LanguageFile): DateRangePreset[] {
  return ranges.map(([key, startDate, endDate], value) => ({ label: t.locale[key], value, startDate, endDate }));
}
