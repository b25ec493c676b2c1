import { useDataContext, useLanguageContext, useUserContext } from '@/contexts';
import {
  exchange,
  formatLocaleNumber,
  formatPriceTrendData,
  getLocaleForLanguage,
  type PriceText,
  shownCurrency,
  symbolOf,
} from '@/core/format';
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

/** Writes a figure in the language's notation, with at least `decimals` decimals and at most two. */
export function figureText({ language }: Pick<Notation, 'language'>, figure: number, decimals = 0): string {
  return formatLocaleNumber(figure, getLocaleForLanguage({ value: language }), { minimumFractionDigits: decimals });
}

type PricedRow = Pick<TrendMonthRow, 'CurrencyId' | 'ConvertedCurrencyId'>;

export const currencyOfRow = (row: PricedRow | undefined) => row?.ConvertedCurrencyId ?? row?.CurrencyId;

/**
 * Writes a price of a monthly or regional row in the currency that the row is in. That is the display currency, or the
 * original one if the row's month has no exchange rate.
 */
export function datedPrice({ language }: Notation, row: PricedRow, amount: number): PriceText {
  return {
    figure: formatPriceTrendData(amount, language),
    symbol: symbolOf(currencyOfRow(row)),
  };
}

/** Converts a price at today's exchange rates. Without a rate it stays in its own currency. */
export function todaysPrice(
  { language, currency, rates }: Notation,
  row: PricedRow | undefined,
  amount?: number | null,
): PriceText {
  const [price, source] = [amount ?? 0, currencyOfRow(row)];
  return {
    figure: formatPriceTrendData(exchange(price, source, currency, rates) ?? price, language),
    symbol: symbolOf(shownCurrency(currency, source, rates)),
  };
}
