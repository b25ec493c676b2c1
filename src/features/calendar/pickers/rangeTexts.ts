import dayjs from 'dayjs';
import type { DateRangeValue } from '@/components';
import type { LanguageCodes, LanguageFile } from '@/locales';
import { DAY_MINUTES, dayNumberOf, dayOf, type EventTimeRange } from '../dayMinutes';

/** Today, tomorrow or yesterday; else the year. */
export function relativeDay(time: string, today: string, { locale }: LanguageFile): string {
  const daysAhead = dayNumberOf(dayOf(time)) - dayNumberOf(today);
  return [locale.yesterday, locale.value_today, locale.tomorrow][daysAhead + 1] ?? time.slice(0, 4);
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

/** Both days count. */
export function getDuration({ startDate, endDate }: DateRangeValue, { locale }: LanguageFile, code: LanguageCodes) {
  const count = dayNumberOf(endDate) - dayNumberOf(startDate) + 1;
  return `${count} ${count === 1 ? locale.day : locale.valuation_trend_market_tr4.toLocaleLowerCase(code)}`;
}
