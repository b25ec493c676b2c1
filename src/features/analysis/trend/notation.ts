import { useDataContext, useLanguageContext, useUserContext } from '@/contexts';
import { formatPriceTrendData, type PriceText, priceWithSymbol, symbolOf } from '@/core/format';
import type { TrendMonthRow } from '@/core/records/trend';
import type { CurrencyRates } from '@/core/reference';
import type { LanguageFile, Languages } from '@/locales';

/** What the sub-tabs need to write a figure. */
export interface Notation {
  t: LanguageFile;
  language: Languages;
  /** The display currency, and the day's rates. */
  currency: number | undefined;
  rates: CurrencyRates | null;
}

export function useNotation(): Notation {
  const { t, language } = useLanguageContext();
  const { currency } = useUserContext();
  const { currencies } = useDataContext();

  return { t, language: language.value, currency: currency?.value, rates: currencies };
}

type PricedRow = Pick<TrendMonthRow, 'CurrencyId' | 'ConvertedCurrencyId'>;

export const currencyOfRow = (row: PricedRow | undefined) => row?.ConvertedCurrencyId ?? row?.CurrencyId;

/**
 * Writes a price of a monthly or regional row in the currency that the row is in. That is the app's chosen currency, or
 * the original one if the row's month has no exchange rate.
 */
export function datedPrice({ language }: Notation, row: PricedRow, amount: number): PriceText {
  return {
    figure: formatPriceTrendData(amount, language),
    symbol: symbolOf(currencyOfRow(row)),
  };
}

/** Converts a price at today's exchange rates. */
export function todaysPrice(
  { currency, rates }: Notation,
  row: PricedRow | undefined,
  amount?: number | null,
): PriceText {
  return priceWithSymbol(currency, currencyOfRow(row), amount, rates);
}
