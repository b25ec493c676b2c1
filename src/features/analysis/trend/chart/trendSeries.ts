import { toDecimals } from '@/core/format';
import type { TrendMetric, TrendMonthRow } from '@/core/records/trend';
import { squareMeters } from '@/core/reference';
import { type LanguageFile, lookupText, type TextKey } from '@/locales';
import { datedPrice, figureText, type Notation } from '../notation';
import { getTrendIndex, monthOfDate, monthOfRow, pricesInOneCurrency } from '../trendMonths';

export interface Period {
  label: TextKey;
  /** How many months back the chart reaches. The forecast is always shown. */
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

const isMoney = ({ key }: TrendMetric) => key === 'UnitPrice' || key === 'Price' || key === 'Index';

export interface TrendSeries {
  rows: TrendMonthRow[];
  todayIndex: number;
  /** The metric's figure in each row. Where a month has none, the line has a gap. */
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
  const figureOf = (row: TrendMonthRow) => row[metric.value] ?? undefined;
  const values = isMoney(metric) ? pricesInOneCurrency(rows, figureOf) : rows.map(figureOf);
  return { rows, todayIndex, values };
}

/**
 * The change in per cent between the chosen month and today, from the earlier to the later. For today itself, the
 * change since the start of the period.
 */
export function changeAt({ values, todayIndex }: TrendSeries, index: number): number {
  const from = values[index === todayIndex ? 0 : Math.min(index, todayIndex)];
  const to = values[Math.max(index, todayIndex)];
  // Divides by the absolute value, so that a change from -2 % to 1 % counts as a rise.
  return from && to !== undefined ? ((to - from) / Math.abs(from)) * 100 : 0;
}

/** The figure of a point of the line, and a dash where the line has a gap. */
export function valueText(
  { rows, values }: TrendSeries,
  index: number,
  metric: TrendMetric,
  notation: Notation,
): string {
  const { key, unit, extraValue = 1 } = metric;
  const [row, value] = [rows[index], values[index]];
  if (row && key === 'Amortization') {
    const years = Number.parseFloat(String(row.Amortization));
    return Number.isNaN(years) ? '—' : `${figureText(notation, years)}${unit}`;
  }

  if (!row || typeof value !== 'number') return '—';
  if (key !== 'UnitPrice' && key !== 'Price') {
    return `${figureText(notation, Number(toDecimals(value * extraValue, 1)), 1)}${unit}`;
  }
  const { figure, symbol } = datedPrice(notation, row, value);
  return `${figure} ${symbol}${key === 'UnitPrice' ? `/${squareMeters}` : ''}`;
}

const MONTH_NAMES = 'Ocak Şubat Mart Nisan Mayıs Haziran Temmuz Ağustos Eylül Ekim Kasım Aralık'.split(' ');

/** The service names months in Turkish, and those names are dictionary keys. */
export function monthTitle(t: LanguageFile, row: TrendMonthRow | undefined): string {
  if (!row) return '';
  const [month = '', year = ''] = (
    row.DisplayName || `${MONTH_NAMES[row.PropertyMonth - 1]} ${row.PropertyYear}`
  ).split(' ');
  return `${lookupText(t, month)} ${year}`;
}
