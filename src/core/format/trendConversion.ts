import type { CurrencyOption } from '../options';
import { type CurrencyRates, type RateEntry, toCurrencyRates } from '../reference';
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

/**
 * The fields that hold price changes, each with the number of months that it covers. Changes are fractions: 0.25 is a
 * rise of 25 %.
 */
const changeFields = [
  ['AnnualPriceChangeSale', 12],
  ['AnnualPriceChangeRent', 12],
  ['UnitPriceSaleAnnualChange', 12],
  ['UnitPriceRentAnnualChange', 12],
  ['PriceChangeSale', 1],
  ['PriceChangeRent', 1],
] as const;

/** The fields of a trend's month that the conversion reads. */
export interface MonthlyPrices
  extends Partial<Record<(typeof priceFields)[number] | (typeof changeFields)[number][0], number | null>> {
  PropertyYear: number;
  PropertyMonth: number;
  CurrencyId?: number | null;
  /** Set on a row whose prices have been converted, so that no reader converts them a second time. */
  ConvertedCurrencyId?: number;
}

/** A month as one number: how many months it comes after January of the year 0. */
const monthOf = (year: number, month: number) => year * 12 + month - 1;

/** Finds the rates of a month. From January of the current year on, a month without rates gets the latest ones. */
function indexByMonth(
  history: readonly RateEntry[],
  currentYear: number,
): (month: number) => CurrencyRates | undefined {
  const byMonth = firstByKey(history, ({ rateDate }) =>
    monthOf(Number(rateDate.slice(0, 4)), Number(rateDate.slice(5, 7))),
  );
  return (month) => {
    const entry = byMonth.get(month) ?? (month >= monthOf(currentYear, 1) ? history.at(-1) : undefined);
    return entry && toCurrencyRates(entry);
  };
}

/**
 * Converts a trend answer to the user's currency, each row at the rate of its own month. A row without a rate stays in
 * its currency. A price change becomes `undefined` if its first or its last month has no rate. If there are no rates at
 * all, every row stays as it is. A missing figure stays missing. Nothing is rounded, because charts calculate with the
 * result. The answer itself does not change, so it can be converted again for another currency.
 */
export function conversionRates<TrendRow extends MonthlyPrices, StaticRow extends MonthlyPrices>(
  answer: { Trend?: TrendRow[] | null; Static?: StaticRow[] | null },
  currentYear: number,
  { value: target }: Pick<CurrencyOption, 'value'>,
  history: readonly RateEntry[] | null | undefined,
): { Trend: TrendRow[]; Static: StaticRow[] } {
  const trendRows = answer.Trend ?? [];
  const staticRows = answer.Static ?? [];
  if (!history?.length) return { Trend: trendRows, Static: staticRows };
  const ratesOf = indexByMonth(history, currentYear);

  function convert<Row extends MonthlyPrices>(row: Row): Row {
    const month = monthOf(row.PropertyYear, row.PropertyMonth);
    const priceAt = (time: number, price: number) => exchange(price, row.CurrencyId, target, ratesOf(time));

    const changes = changeFields.flatMap(([field, span]) => {
      const change = row[field];
      // The service also sends 0 for a change that it does not know.
      if (!change) return [];
      const [price, earlierPrice] = [priceAt(month, 1 + change), priceAt(month - span, 1)];
      return [[field, price !== undefined && earlierPrice ? price / earlierPrice - 1 : undefined]];
    });
    if (priceAt(month, 1) === undefined) return { ...row, ...Object.fromEntries(changes) };

    const prices = priceFields.flatMap((field) => {
      const price = row[field];
      return price ? [[field, priceAt(month, price)]] : [];
    });
    return { ...row, ...Object.fromEntries([...changes, ...prices]), ConvertedCurrencyId: target };
  }

  return { Trend: trendRows.map(convert), Static: staticRows.map(convert) };
}
