import { formatDate } from '@/core/format';
import type { TrendMonthRow } from '@/core/records/trend';
import { getTrendIndex } from '@/features/analysis';

const FORECAST_MONTHS = 12;

export interface ValueSeries {
  /** One for each month. Not a number where the area has no price. */
  values: number[];
  /** The month through which the series is scaled. */
  propertyIndex: number;
  todayIndex: number;
}

/**
 * The property's value month by month, had it followed its area: the area's unit prices, scaled to pass through the
 * value in the month before the valuation. None when that month is missing or there is no past to draw.
 */
export function valueSeries(
  months: readonly TrendMonthRow[],
  {
    value,
    valuedAt,
    area,
    isRent,
  }: { value: number; valuedAt: string | null | undefined; area: number; isRent: boolean },
): ValueSeries | undefined {
  const valued = formatDate(valuedAt);
  const propertyIndex = getTrendIndex(months, new Date(valued.getUTCFullYear(), valued.getUTCMonth()));
  const todayIndex = months.length - 1 - FORECAST_MONTHS;
  const prices = months.map((month) => (isRent ? month.UnitPriceForRent : month.UnitPriceForSale) || Number.NaN);
  const reference = prices[propertyIndex];

  if (!reference || !area || todayIndex <= 0) return undefined;
  return { values: prices.map((price) => (price / reference) * value), propertyIndex, todayIndex };
}

/**
 * In per cent of the month that is read out. For the forecast it is the change from today; for the past, the change
 * from that month to the valuation.
 */
export function changeAt({ values, propertyIndex, todayIndex }: ValueSeries, index: number): number {
  const at = (position: number) => values[position] ?? Number.NaN;
  const difference = index > todayIndex ? at(index) - at(todayIndex) : at(propertyIndex) - at(index);
  return (difference / at(index)) * 100;
}
