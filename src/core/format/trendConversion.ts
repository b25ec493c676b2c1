import type { CurrencyOption } from '../options';
import { Currencies, type CurrencyRates, type RateEntry, toCurrencyRates } from '../reference';
import { firstByKey } from '../text';
import { exchange } from './money';

const priceFields = [
  'UnitPriceForSale',
  'UnitPriceForRent',
  'PriceForRent',
  'PriceForSale',
  'IndexSale',
  'IndexRent',
] as const;
const annualChangeFields = ['AnnualPriceChangeSale', 'AnnualPriceChangeRent'] as const;

/** What conversion reads of one month of a trend. Annual changes are fractions: 0.25 is a rise of 25 %. */
export interface MonthlyPrices
  extends Partial<Record<(typeof priceFields | typeof annualChangeFields)[number], number | null>> {
  PropertyYear: number;
  PropertyMonth: number;
  CurrencyId?: number | null;
  /** Set on a row whose prices have been converted, so that no reader converts them a second time. */
  ConvertedCurrencyId?: number;
}

type RatesOfMonth = (year: number, month: number) => CurrencyRates | undefined;

function indexByMonth(history: readonly RateEntry[]): RatesOfMonth {
  const byMonth = firstByKey(history, ({ rateDate }) => rateDate.slice(0, 7));
  return (year, month) => {
    const entry = byMonth.get(`${year}-${String(month).padStart(2, '0')}`);
    return entry && toCurrencyRates(entry);
  };
}

/** A year's price change as seen in another currency; none without the rates of both ends of that year. */
function percentConverter(
  change: number,
  row: MonthlyPrices,
  target: number,
  ratesOf: RatesOfMonth,
): number | undefined {
  const now = ratesOf(row.PropertyYear, row.PropertyMonth);
  const yearBefore = ratesOf(row.PropertyYear - 1, row.PropertyMonth);
  if (!now || !yearBefore) return undefined;
  if (row.CurrencyId === target || row.CurrencyId === Currencies.Gbp) return change;

  const price = exchange(1 + change, row.CurrencyId, target, now);
  const earlierPrice = exchange(1, row.CurrencyId, target, yearBefore);
  return price === undefined || earlierPrice === undefined ? undefined : price / earlierPrice - 1;
}

/**
 * Re-expresses a trend answer in the user's currency, each row with the rate of its own month. Months of the current
 * year that have no rate yet take the latest one; other rows without a rate stay in their currency.
 * Nothing is rounded, since lines and changes are worked out from the result, and a missing figure stays missing.
 * The answer itself is left alone, so converting it again for another currency starts from the same figures.
 */
export function conversionRates<TrendRow extends MonthlyPrices, StaticRow extends MonthlyPrices>(
  answer: { Trend?: TrendRow[] | null; Static?: StaticRow[] | null },
  currentYear: number,
  { value: target }: Pick<CurrencyOption, 'value'>,
  history: readonly RateEntry[] | null | undefined,
): { Trend: TrendRow[]; Static: StaticRow[] } {
  const trendRows = answer.Trend ?? [];
  const staticRows = answer.Static ?? [];
  const latest = history?.at(-1);
  if (!history || !latest) return { Trend: trendRows, Static: staticRows };

  const ratesOf = indexByMonth(history);
  const firstYear = Math.min(...history.map(({ rateDate }) => Number.parseInt(rateDate, 10)));
  const latestRates = toCurrencyRates(latest);

  function convertPrices<Row extends MonthlyPrices>(row: Row): Row {
    const rates =
      ratesOf(row.PropertyYear, row.PropertyMonth) ?? (row.PropertyYear >= currentYear ? latestRates : null);
    if (!rates || exchange(1, row.CurrencyId, target, rates) === undefined) return row;
    const prices = priceFields.flatMap((field) => {
      const price = row[field];
      return price ? [[field, exchange(price, row.CurrencyId, target, rates)]] : [];
    });
    return { ...row, ...Object.fromEntries(prices), ConvertedCurrencyId: target };
  }

  function rebaseChanges(row: StaticRow): StaticRow {
    if (row.PropertyYear < firstYear) return row;
    const changes = annualChangeFields.flatMap((field) => {
      const change = row[field];
      return change ? [[field, percentConverter(change, row, target, ratesOf)]] : [];
    });
    return { ...row, ...Object.fromEntries(changes) };
  }

  return { Trend: trendRows.map(convertPrices), Static: staticRows.map(rebaseChanges).map(convertPrices) };
}
