import type { TrendMetric, TrendMonthRow } from '@/core/records/trend';
import { squareMeters } from '@/core/reference';
import { type LanguageFile, lookupText, type TextKey } from '@/locales';
import { currencyOfRow, datedPrice, type Notation } from '../notation';

export interface Period {
  label: TextKey;
  /** How far back it reaches. The forecast is always shown. */
  months: number;
}

export const DEFAULT_PERIOD: Period = { label: '2Y', months: 24 };

export const trendGraphTab: readonly Period[] = [
  { label: '5Y', months: 60 },
  { label: '4Y', months: 48 },
  { label: '3Y', months: 36 },
  DEFAULT_PERIOD,
  { label: '1Y', months: 12 },
  { label: '6M', months: 6 },
  { label: '3M', months: 3 },
  { label: '1M', months: 1 },
  { label: '+1Y', months: 0 },
];

type DatedRow = Pick<TrendMonthRow, 'PropertyYear' | 'PropertyMonth'>;

/** Months are counted from the year 0, so that they compare and subtract. */
export const monthOfRow = (row: DatedRow) => row.PropertyYear * 12 + row.PropertyMonth - 1;
export const monthOfDate = (date: Date) => date.getFullYear() * 12 + date.getMonth();

/** The row that stands for today: the last full month's. -1 when there is none. */
export function getTrendIndex(rows: readonly DatedRow[], today = new Date()): number {
  return rows.findIndex((row) => monthOfRow(row) === monthOfDate(today) - 1);
}

const isMoney = ({ key }: TrendMetric) => key === 'UnitPrice' || key === 'Price' || key === 'Index';

/** A price of 0 is how a month without listings comes out of the conversion. */
function figureOf(row: TrendMonthRow | undefined, metric: TrendMetric): number | undefined {
  const value = row?.[metric.value];
  return typeof value !== 'number' || (value === 0 && isMoney(metric)) ? undefined : value;
}

export interface TrendSeries {
  rows: TrendMonthRow[];
  todayIndex: number;
  /** One for each row. A month that had no rate to be converted at can't stand on one line with the others. */
  values: (number | undefined)[];
}

export function trendSeries(
  all: readonly TrendMonthRow[],
  period: Period,
  metric: TrendMetric,
  today: Date,
): TrendSeries {
  const rows = all.filter((row) => monthOfRow(row) >= monthOfDate(today) - 1 - period.months);
  const todayIndex = getTrendIndex(rows, today);
  const currency = currencyOfRow(rows[todayIndex] ?? rows.at(-1));
  const values = rows.map((row) =>
    isMoney(metric) && currencyOfRow(row) !== currency ? undefined : (figureOf(row, metric) ?? 0),
  );
  return { rows, todayIndex, values };
}

/** In per cent, forward in time between the chosen month and today. For today itself, since the start of the period. */
export function changeAt({ rows, values, todayIndex }: TrendSeries, metric: TrendMetric, index: number): number {
  const figureAt = (at: number) => (values[at] === undefined ? undefined : figureOf(rows[at], metric));
  const from = figureAt(index === todayIndex ? 0 : Math.min(index, todayIndex));
  const to = figureAt(Math.max(index, todayIndex));
  // By its size: a fall of 2 % that turns into a rise of 1 % has gone up.
  return from && to !== undefined ? ((to - from) / Math.abs(from)) * 100 : 0;
}

export function valueText(row: TrendMonthRow | undefined, metric: TrendMetric, notation: Notation): string {
  const { key, unit, extraValue = 1 } = metric;
  if (row && key === 'Amortization') {
    return Number.isNaN(Number.parseFloat(String(row.Amortization))) ? '—' : `${row.Amortization}${unit}`;
  }

  const value = figureOf(row, metric);
  if (!row || value === undefined) return '—';
  if (key !== 'UnitPrice' && key !== 'Price') return `${(value * extraValue).toFixed(1)}${unit}`;
  const { figure, symbol } = datedPrice(notation, row, value);
  return `${figure} ${symbol}${key === 'UnitPrice' ? `/${squareMeters}` : ''}`;
}

export function monthTitle(t: LanguageFile, row: TrendMonthRow | undefined): string {
  const [month, year = ''] = row?.DisplayName?.split(' ') ?? [];
  return month ? `${lookupText(t, month)} ${year}` : '';
}
