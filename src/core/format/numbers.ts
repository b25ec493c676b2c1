import type { Languages } from '@/locales';
import { findLanguage, type LanguageOption } from '../options';
import { amountDigits, numberFormatter } from './formatters';

export function getLocaleForLanguage(language: Pick<LanguageOption, 'value'> | null | undefined): string {
  return findLanguage(language?.value)?.isoCode ?? 'en-US';
}

/** Writes a number in a locale's notation, with up to two decimals unless the options say otherwise. */
export function formatLocaleNumber(value: number, locale: string, options?: Intl.NumberFormatOptions): string {
  return numberFormatter(locale, { minimumFractionDigits: 0, maximumFractionDigits: 2, ...options }).format(value);
}

/** An amount of a trend in a language's notation; `undefined` for anything that is not a number. */
export function formatPriceTrendData(value: number, language: Languages): string;
export function formatPriceTrendData(value: unknown, language: Languages): string | undefined;
export function formatPriceTrendData(value: unknown, language: Languages): string | undefined {
  if (typeof value !== 'number') return undefined;
  return numberFormatter(findLanguage(language)?.isoCode ?? 'tr-TR', amountDigits(value)).format(value);
}

/** A count as a whole number in a language's notation. */
export function formatPiece(count: number | null | undefined, language: Languages): string {
  return count ? formatPriceTrendData(Math.round(count), language) : '0';
}

/** A ratio as a whole percentage. */
export function decimalToInteger(ratio: number | null | undefined): number {
  return Number(decimalToFloat(ratio));
}

/** Like `toFixed`, but a small negative number gives "0.0" and not "-0.0". */
export const toDecimals = (value: number, decimals: number): string =>
  Number(value.toFixed(decimals)).toFixed(decimals);

/** A ratio as the text of a percentage, without the sign "%". */
export function decimalToFloat(ratio: number | null | undefined, decimals = 0): string {
  return ratio ? toDecimals(ratio * 100, decimals) : '0';
}

export function meterToKilometer(meters: number): number;
export function meterToKilometer(meters: number | null | undefined): number | null | undefined;
export function meterToKilometer(meters: number | null | undefined) {
  return meters ? meters / 1000 : meters;
}

export const kilometerToMeter = (kilometers: number | null | undefined) => kilometers && kilometers * 1000;

export const isFloat = (value: unknown) => Number.isFinite(value) && !Number.isInteger(value);

/** Whether a text begins with a number, as "1.250 m²" does. */
export const isNumber = (text: string): boolean => /^[+-]?\d/.test(text.replaceAll('.', ''));
