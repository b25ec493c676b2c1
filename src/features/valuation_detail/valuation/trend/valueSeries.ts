import { formatDate } from '@/core/format';
import type { TrendMonthRow } from '@/core/records/trend';
import { currencyOfRow, getTrendIndex, pricesInOneCurrency } from '@/features/analysis';

const FORECAST_MONTHS = 12;

export interface ValueSeries {
  /** The currency of the months' prices. It is not the user's when there were no rates to convert them with. */
  currencyId: number | null | undefined;
  /** One value for each month; `NaN` where the area has no price, or none in the currency of the other months. */
  values: number[];
  /** The month through which the series is scaled. */
  propertyIndex: number;
  todayIndex: number;
}

interface ValuedProperty {
  /** The property's value in that currency; `undefined` without a rate. */
  valueIn: (currencyId: ValueSeries['currencyId']) => number | undefined;
  valuedAt: string | null | undefined;
  area: number;
  isRent: boolean;
}

/**
 * The property's value month by month, had it followed its area: the area's unit prices, scaled to pass through the
 * value in the month before the valuation. None when that month is missing or there is no past to draw.
 */
export function valueSeries(
  months: readonly TrendMonthRow[],
  { valueIn, valuedAt, area, isRent }: ValuedProperty,
): ValueSeries | undefined {
  const valued = formatDate(valuedAt);
  const propertyIndex = getTrendIndex(months, new Date(valued.getUTCFullYear(), valued.getUTCMonth()));
  const todayIndex = months.length - 1 - FORECAST_MONTHS;
  const prices = pricesInOneCurrency(months, (month) => (isRent ? month.UnitPriceForRent : month.UnitPriceForSale));
  const reference = prices[propertyIndex];
  const currencyId = currencyOfRow(months[propertyIndex]);
  const value = valueIn(currencyId);

  if (!reference || !value || !area || todayIndex <= 0) return undefined;
  return {
    currencyId,
    values: prices.map((price) => (price ? (price / reference) * value : Number.NaN)),
    propertyIndex,
    todayIndex,
  };
}

/**
 * The change, in per cent, between a month and the valuation's or, for a month of the forecast, today's. It always runs
 * forward in time. Its base is the month itself, except from the valuation to today, where it is the valuation's.
 */
export function changeAt({ values, propertyIndex, todayIndex }: ValueSeries, index: number): number {
  const at = (position: number) => values[position] ?? Number.NaN;
  if (index > todayIndex) return ((at(index) - at(todayIndex)) / at(index)) * 100;

  const [from, to] = [at(Math.min(index, propertyIndex)), at(Math.max(index, propertyIndex))];
  return ((to - from) / from) * 100;
}
