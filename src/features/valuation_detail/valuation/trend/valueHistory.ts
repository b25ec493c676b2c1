import { conversionRates, exchange, formatDate } from '@/core/format';
import type { ValuationHistoryEntry } from '@/core/records/valuation';
import { Currencies, type CurrencyRates, type RateEntry } from '@/core/reference';
import { currencyOfRow, pricesInOneCurrency } from '@/features/analysis';
import { selectedOf, sideOf } from '../results';

interface Rates {
  today: CurrencyRates | null;
  /** One entry for each month. */
  past: readonly RateEntry[];
}

/**
 * Returns the property's values so far in the given currency. Each is converted at the rate of its own month. Then all
 * are multiplied by the same factor, so that the latest equals the value on the card, which is converted at today's
 * rate. A value without a rate is left out. If no value has a rate, all stay in their own currency.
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
  const months = conversionRates({ Trend: rows }, currentYear, { value: currency }, past).Trend;
  const values = pricesInOneCurrency(months, ({ PriceForSale }) => PriceForSale);

  const [latest, latestValue, currencyId] = [rows.at(-1), values.at(-1), currencyOfRow(months.at(-1))];
  const valueToday = latest && exchange(latest.PriceForSale, latest.CurrencyId, currencyId, today);
  const scale = valueToday && latestValue ? valueToday / latestValue : 1;

  const points = months.flatMap(({ date }, index) => {
    const value = values[index];
    return value === undefined ? [] : { value: value * scale || Number.NaN, date };
  });
  return { points, currencyId };
}
