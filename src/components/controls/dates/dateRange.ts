import dayjs, { type Dayjs } from 'dayjs';

/** Local calendar days as "YYYY-MM-DD", which can be compared as texts. The start is never after the end. */
export interface DateRangeValue {
  startDate: string;
  endDate: string;
}

export interface RangeDraft extends DateRangeValue {
  /** The next tap sets the end. */
  isSelectingEnd?: boolean;
}

export const dayOf = (date: Dayjs) => date.format('YYYY-MM-DD');

export function lastMonthUpTo(today: Dayjs): DateRangeValue {
  return { startDate: dayOf(today.subtract(1, 'month')), endDate: dayOf(today) };
}

/** The first tap selects one day. A second tap sets the end, or starts again if its day is earlier. */
export function afterDayTap(draft: RangeDraft, day: string): RangeDraft {
  if (draft.isSelectingEnd && day >= draft.startDate) return { startDate: draft.startDate, endDate: day };
  return { startDate: day, endDate: day, isSelectingEnd: true };
}

/** By default, the last ten years are shown, and the days of the last four can be tapped. */
export function calendarLimits(allowed: Partial<DateRangeValue> | undefined, now: Dayjs) {
  const today = now.startOf('day');
  const earliestShown = allowed?.startDate ? dayjs(allowed.startDate) : today.subtract(10, 'year');
  const maxDate = allowed?.endDate || dayOf(today);
  return {
    minDate: allowed?.startDate || dayOf(today.subtract(4, 'year')),
    maxDate,
    pastMonths: Math.max(0, today.diff(earliestShown, 'month')),
    futureMonths: Math.max(0, dayjs(maxDate).diff(today, 'month')),
  };
}

export function daysOfMonth(firstDay: string): string[] {
  const first = dayjs(firstDay);
  return Array.from({ length: first.daysInMonth() }, (_, index) => dayOf(first.add(index, 'day')));
}
