import { formatDate } from '@/core/format';
import type { TrendMonthRow } from '@/core/records/trend';
import { currencyOfRow, getTrendIndex, pricesInOneCurrency } from '@/features/analysis';

const FORECAST_MONTHS = 12;

export interface ValueSeries {
  /** That of the months, which is not the user's when there were no rates to convert them with. */
  currencyId: number | null | undefined;
  /** One for each month. Not a number where the area has no price, or none in the others' currency. */
  values: number[];
  /** The month through which the series is scaled. */
  propertyIndex: number;
  todayIndex: number;
}

interface ValuedProperty {
  /** None without a rate. */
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
 * In per cent, forward in time. Between the valuation and today it is measured from the valuation's month. The change
 * from an earlier month to the valuation, and that from today into the forecast, are taken over the month read out.
 */
export function changeAt({ values, propertyIndex, todayIndex }: ValueSeries, index: number): number {
  const at = (position: number) => values[position] ?? Number.NaN;
  if (index > todayIndex) return ((at(index) - at(todayIndex)) / at(index)) * 100;

  const [from, to] = [at(Math.min(index, propertyIndex)), at(Math.max(index, propertyIndex))];
  return ((to - from) / from) * 100;
}
