import { Currencies, type CurrencyRates, currencyToSymbol } from '../reference';
import { amountDigits, numberFormatter } from './formatters';

/** A `Currencies` code as it arrives in an answer. */
type CurrencyCode = number | null | undefined;
type Rates = CurrencyRates | null | undefined;

/** The amount in another currency, not rounded; `undefined` when a rate is missing. */
export function exchange(amount: number, from: CurrencyCode, to: CurrencyCode, rates: Rates): number | undefined {
  if (from === to) return amount;
  const fromRate = rates?.[from ?? Currencies.Undefined];
  const toRate = rates?.[to ?? Currencies.Undefined];
  return fromRate && toRate ? (amount * fromRate) / toRate : undefined;
}

/**
 * Converts and rounds an amount. If a rate is missing, returns the amount as it is, because no conversion is better
 * than a wrong one.
 */
export function convertCurrency(amount: number, from: CurrencyCode, to: CurrencyCode, rates: Rates): number;
export function convertCurrency(
  amount: number | null | undefined,
  from: CurrencyCode,
  to: CurrencyCode,
  rates: Rates,
): number | null | undefined;
export function convertCurrency(amount: number | null | undefined, from: CurrencyCode, to: CurrencyCode, rates: Rates) {
  if (!amount || from === to) return amount;
  const converted = exchange(amount, from, to, rates);
  return converted === undefined ? amount : Math.round(converted);
}

const TWO_DECIMALS = { maximumFractionDigits: 2 };

const magnitudes = [
  { size: 1e9, letter: 'B' },
  { size: 1e6, letter: 'M' },
  { size: 1e3, letter: 'K' },
];

/** An amount in short form, without a minus or a currency sign: "1.23M". The letters are the same in every language. */
export function convertToInternationalCurrencySystem(amount: number, locale: string): string {
  const value = Math.abs(amount);
  const magnitude = magnitudes.find(({ size }) => value >= size);
  if (!magnitude) return numberFormatter(locale, amountDigits(value)).format(value);
  return numberFormatter(locale, TWO_DECIMALS).format(value / magnitude.size) + magnitude.letter;
}

const currencyLocales: Readonly<Record<number, string>> = {
  [Currencies.Usd]: 'en-US',
  [Currencies.Eur]: 'es-ES',
  [Currencies.Gbp]: 'es-ES',
};

/**
 * A price in the display currency, without a currency sign. Its separators follow the currency in which the amount
 * arrived: a lira amount that is shown in dollars keeps Turkish grouping.
 */
export function formatPrice(
  displayCurrency: CurrencyCode,
  sourceCurrency: CurrencyCode,
  amount: number | null | undefined,
  rates: Rates,
  isCompact = false,
): string {
  if (!amount) return '0';
  const locale = currencyLocales[sourceCurrency ?? Currencies.Undefined] ?? 'tr-TR';
  const value = exchange(amount, sourceCurrency, displayCurrency, rates) ?? amount;
  if (isCompact) return convertToInternationalCurrencySystem(value, locale);
  return numberFormatter(locale, amountDigits(value)).format(value);
}

export const symbolOf = (currency: CurrencyCode) => currencyToSymbol[currency ?? Currencies.Undefined] ?? '';

export interface PriceText {
  figure: string;
  symbol: string;
}

/** The currency in which amounts of `source` are shown: `display`, or `source` itself while a rate is missing. */
export function shownCurrency(display: CurrencyCode, source: CurrencyCode, rates: Rates): CurrencyCode {
  return !source || exchange(1, source, display, rates) !== undefined ? display : source;
}

/** Like `formatPrice`, but with the sign of the currency in which the amount is shown. */
export function priceWithSymbol(
  displayCurrency: CurrencyCode,
  sourceCurrency: CurrencyCode,
  amount: number | null | undefined,
  rates: Rates,
  isCompact = false,
): PriceText {
  return {
    figure: formatPrice(displayCurrency, sourceCurrency, amount, rates, isCompact),
    symbol: symbolOf(shownCurrency(displayCurrency, sourceCurrency, rates)),
  };
}

/** A price in the target currency as a whole number. */
export function formatPriceTrend(
  target: CurrencyCode,
  source: CurrencyCode,
  amount: number | null | undefined,
  rates: Rates,
): number {
  return amount ? Math.round(exchange(amount, source, target, rates) ?? amount) : 0;
}
