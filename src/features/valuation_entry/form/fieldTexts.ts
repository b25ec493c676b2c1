import { parseLocaleNumber } from '@/core/format';

export const fieldText = (value: number | string | null | undefined): string => String(value ?? '');

/** The whole number at the start of a field's text, or `whenEmpty` if there is none. */
export function wholeNumber<Fallback>(text: string, whenEmpty: Fallback): number | Fallback {
  const number = Number.parseInt(text, 10);
  return Number.isNaN(number) ? whenEmpty : number;
}

/** The number in a field's text, read in the user's locale, or `whenEmpty` if the text is empty. */
export function decimalNumber<Fallback>(text: string, locale: string, whenEmpty: Fallback): number | Fallback {
  return text ? parseLocaleNumber(text, locale) : whenEmpty;
}

export const withUnit = (title: string, unit: string | undefined): string => (unit ? `${title} (${unit})` : title);
