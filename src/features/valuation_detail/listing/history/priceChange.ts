import dayjs from 'dayjs';
import type { PriceHistoryPoint } from '@/core/records/listing';

export function oldestFirst(history: readonly PriceHistoryPoint[]): PriceHistoryPoint[] {
  return [...history].sort((a, b) => dayjs(a.Date).diff(b.Date));
}

/** What happened between two entries: whole months, and per cent to two decimals (0 when a price is missing). */
export function priceChange(first: PriceHistoryPoint, later: PriceHistoryPoint) {
  const percent = first.Price && later.Price ? ((later.Price - first.Price) / first.Price) * 100 : 0;
  return { months: dayjs(later.Date).diff(first.Date, 'month'), percent: Number(percent.toFixed(2)) };
}
