import { conversionRates, exchange, formatDate } from '@/core/format';
import type { ValuationHistoryEntry } from '@/core/records/valuation';
import { Currencies, type CurrencyRates, type RateEntry } from '@/core/reference';
import { currencyOfRow } from '@/features/analysis';
import { selectedOf, sideOf } from '../results';

interface Rates {
  today: CurrencyRates | null;
  /** One entry for each month. */
  past: readonly RateEntry[];
}

/**
 * Returns the property's values so far in the given currency. Each is converted at the rate of its own month. Then all
 * are multiplied by the same factor, so that the latest equals the value on the card, which is converted at today's
 * rate. A value without a rate is left out. If the latest value has no rate, no value is converted.
 */
export function valueHistory(
  history: readonly ValuationHistoryEntry[],
  isRent: boolean,
  currency: Currencies = Currencies.Undefined,
  { today, past }: Rates,
  currentYear: number,
) {
  const rows = selectedOf(history, isRent).map((entry) => {
    const { value, currencyId } = sideOf(entry, isRent);
    const date = formatDate(entry.Date);
    return {
      PropertyYear: date.getUTCFullYear(),
      PropertyMonth: date.getUTCMonth() + 1,
      CurrencyId: currencyId ?? currency,
      PriceForSale: value,
      date: entry.Date,
    };
  });
  const converted = conversionRates({ Trend: rows }, currentYear, { value: currency }, past).Trend;
  const months = currencyOfRow(converted.at(-1)) === currency ? converted : rows;

  const [latest, latestMonth] = [rows.at(-1), months.at(-1)];
  const currencyId = currencyOfRow(latestMonth);
  const valueToday = latest && exchange(latest.PriceForSale, latest.CurrencyId, currencyId, today);
  const scale = valueToday && latestMonth?.PriceForSale ? valueToday / latestMonth.PriceForSale : 1;

  const points = months
    .filter((month) => currencyOfRow(month) === currencyId)
    .map(({ PriceForSale, date }) => ({ value: PriceForSale * scale || Number.NaN, date }));
  return { points, currencyId };
}
