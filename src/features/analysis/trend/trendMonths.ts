import { withoutNullRows } from '@/core/http';
import type { TrendMonthRow, TrendRecord } from '@/core/records/trend';
import { firstByKey } from '@/core/text';
import { currencyOfRow } from './notation';

type DatedRow = Pick<TrendMonthRow, 'PropertyYear' | 'PropertyMonth'>;

/** Months are counted from the year 0, so that they can be compared and subtracted. */
export const monthOfRow = (row: DatedRow) => row.PropertyYear * 12 + row.PropertyMonth - 1;
export const monthOfDate = (date: Date) => date.getFullYear() * 12 + date.getMonth();

const rowOfMonth = (month: number) => ({ PropertyYear: Math.floor(month / 12), PropertyMonth: (month % 12) + 1 });

/** An instant that is in the month in every time zone. */
export const middleOfMonth = (month: number) => Date.UTC(Math.floor(month / 12), month % 12, 15);

/** Returns the index of the last full month's row, which stands for today, or -1 if there is no such row. */
export function getTrendIndex(rows: readonly DatedRow[], today = new Date()): number {
  return rows.findIndex((row) => monthOfRow(row) === monthOfDate(today) - 1);
}

/**
 * Sorts the months and removes duplicates. A month that the service skips gets a row without figures, because a chart
 * spaces its points evenly.
 */
export function withEveryMonth(sent: TrendRecord): TrendRecord {
  const answer = withoutNullRows(sent);
  // A date that the service never set has the year 1.
  const dated = (answer.Trend ?? []).filter((row) => row.PropertyYear > 1 && row.PropertyMonth);
  const byMonth = firstByKey(dated, monthOfRow);
  const first = Math.min(...byMonth.keys());
  const length = byMonth.size && Math.max(...byMonth.keys()) - first + 1;
  return {
    ...answer,
    Trend: Array.from({ length }, (_, step) => byMonth.get(first + step) ?? rowOfMonth(first + step)),
  };
}

/** Each row's price, or `undefined` if the price could not be converted because its month has no exchange rate. */
export function pricesInOneCurrency(
  rows: readonly TrendMonthRow[],
  priceOf: (row: TrendMonthRow) => number | null | undefined,
): (number | undefined)[] {
  const currency = rows.findLast((row) => row.ConvertedCurrencyId)?.ConvertedCurrencyId;
  return rows.map((row) => (currency && currencyOfRow(row) !== currency ? undefined : (priceOf(row) ?? undefined)));
}
