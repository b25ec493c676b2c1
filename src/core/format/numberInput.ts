import { numberFormatter } from './formatters';

export interface LocaleSeparators {
  decimalSeparator: string;
  groupSeparator: string;
}

const separatorsByLocale = new Map<string, LocaleSeparators>();

/**
 * Finds the separators in a formatted sample, because iOS cannot split a formatted number into parts. The sample is in
 * the millions, because Spanish and Portuguese do not group numbers of four digits.
 */
function findSeparators(locale: string): LocaleSeparators {
  const marks = numberFormatter(locale, {}).format(1234567.5).match(/\D/g) ?? [];
  const decimalSeparator = marks.at(-1) ?? '.';
  const groupSeparator = marks.find((mark) => mark !== decimalSeparator) ?? (decimalSeparator === ',' ? '.' : ',');
  return { decimalSeparator, groupSeparator };
}

/** A locale's decimal separator and group separator. They always differ. */
export function getLocaleSeparators(locale: string): LocaleSeparators {
  const separators = separatorsByLocale.get(locale) ?? findSeparators(locale);
  separatorsByLocale.set(locale, separators);
  return separators;
}

/** A plain number, such as "1500" or "2.5". In every language, the app passes numbers to its fields in this form. */
const PLAIN_NUMBER = /^-?\d*\.?\d+$/;

/** Reads a plain number or one in a locale's notation; 0 when the text holds none. "1.500" is 1.5, even in Turkish. */
export function parseLocaleNumber(text: string | null | undefined, locale: string): number {
  const trimmed = text?.trim() ?? '';
  if (PLAIN_NUMBER.test(trimmed)) return Number(trimmed);

  // Portuguese numbers are shown with blanks between the groups but often typed with points, so both are removed.
  const groupMarks = getLocaleSeparators(locale).decimalSeparator === ',' ? /[.\s]/g : /[,\s]/g;
  return Number.parseFloat(trimmed.replace(groupMarks, '').replaceAll(',', '.')) || 0;
}

export function isValidLocaleNumber(text: string | null | undefined, locale: string): boolean {
  return Number.isFinite(parseLocaleNumber(text, locale));
}

export type StepOperation = 'increase' | 'decrease';

/** Adds `step` to a number field's text or subtracts it. The result is a plain number with at most two decimals. */
export function stringNumericOperationLocaleAware(
  operation: StepOperation,
  text: string,
  step: number,
  locale: string,
): string {
  const result = parseLocaleNumber(text, locale) + (operation === 'decrease' ? -step : step);
  return String(Number(result.toFixed(2)));
}

/** Adds a step to a money field's text or subtracts it. The result is a whole amount. */
export function stringNumericOperationForCurrencyLocaleAware(
  operation: StepOperation,
  text: string,
  step: number,
  locale: string,
): string {
  return String(Math.round(Number(stringNumericOperationLocaleAware(operation, text, step, locale))));
}

export const stringNumericOperation = (operation: StepOperation, text: string, step: number) =>
  stringNumericOperationLocaleAware(operation, text, step, 'en-US');

export const stringNumericOperationForCurrency = (operation: StepOperation, text: string, step: number) =>
  stringNumericOperationForCurrencyLocaleAware(operation, text, step, 'en-US');

/** Whether a text is a number without grouping. If it has a decimal point, there must be digits on both sides. */
export const isNumeric = (text: string) => /^-?\d+(\.\d+)?$/.test(text);
