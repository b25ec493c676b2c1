import dayjs from 'dayjs';
import { formatDate, formatTime, serviceMilliseconds } from '@/core/format';
import type { LanguageOption } from '@/core/options';
import type { PriceHistoryPoint } from '@/core/records/listing';
import type { LanguageFile } from '@/locales';

export function oldestFirst(history: readonly PriceHistoryPoint[]): PriceHistoryPoint[] {
  return [...history].sort((a, b) => serviceMilliseconds(a.Date) - serviceMilliseconds(b.Date));
}

/** The change in per cent; `undefined` when either price is missing. */
export function priceChange(first: PriceHistoryPoint, later: PriceHistoryPoint): number | undefined {
  return first.Price && later.Price ? ((later.Price - first.Price) / first.Price) * 100 : undefined;
}

/** Both dates, and the whole months between them when there are any. */
export function periodText(
  first: PriceHistoryPoint,
  later: PriceHistoryPoint,
  t: LanguageFile,
  language: Pick<LanguageOption, 'code'>,
): string {
  const dates = `${formatTime(language, first.Date)} - ${formatTime(language, later.Date)}`;
  const months = dayjs(formatDate(later.Date)).diff(formatDate(first.Date), 'month');
  return months > 0 ? `${dates} (${months} ${t.locale.month})` : dates;
}
