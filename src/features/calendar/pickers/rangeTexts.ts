import dayjs from 'dayjs';
import type { DateRangeValue } from '@/components';
import type { LanguageCodes, LanguageFile } from '@/locales';
import { toFormTime } from '@/services/calendar';
import { clockOf, DAY_MINUTES, dayNumberOf, dayOf, type EventTimeRange } from '../dayMinutes';
import { formatIn } from '../timeTexts';

/** Returns the word for today, tomorrow or yesterday, and the year for any other day. */
function relativeDay(time: string, today: string, { locale }: LanguageFile): string {
  const daysAhead = dayNumberOf(dayOf(time)) - dayNumberOf(today);
  return [locale.yesterday, locale.value_today, locale.tomorrow][daysAhead + 1] ?? time.slice(0, 4);
}

/** The texts of a range within one day. Without an end it lasts half an hour. */
export function formatDateForDisplay(
  { start, end = toFormTime(dayjs(start).add(30, 'minute')) }: { start: string; end?: string },
  today: string,
  t: LanguageFile,
  code: LanguageCodes,
) {
  return {
    mainDate: formatIn(code, start, 'ddd, MMM D'),
    relativeTime: relativeDay(start, today, t),
    startTime: clockOf(start),
    endTime: clockOf(end),
    durationText: exactDuration({ start, end }, t),
  };
}

/** Such as "2d 3h 30m". */
export function exactDuration({ start, end }: EventTimeRange, { locale }: LanguageFile): string {
  const minutes = dayjs(end).diff(start, 'minute');
  const parts = [
    [Math.floor(minutes / DAY_MINUTES), locale.day_short],
    [Math.floor((minutes % DAY_MINUTES) / 60), locale.hour_short],
    [minutes % 60, locale.minute_short],
  ] as const;
  return parts.flatMap(([count, unit]) => (count > 0 ? `${count}${unit}` : [])).join(' ') || '0m';
}

/** How many days a range has, counting its first and its last. */
export function getDuration({ startDate, endDate }: DateRangeValue, { locale }: LanguageFile, code: LanguageCodes) {
  const count = dayNumberOf(endDate) - dayNumberOf(startDate) + 1;
  return `${count} ${count === 1 ? locale.day : locale.valuation_trend_market_tr4.toLocaleLowerCase(code)}`;
}
