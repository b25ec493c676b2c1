import {
  formatLocaleNumber,
  getLocaleSeparators,
  isValidLocaleNumber,
  parseLocaleNumber,
  type StepOperation,
  stringNumericOperationForCurrencyLocaleAware,
  stringNumericOperationLocaleAware,
} from '@/core/format';

// A value is absent, a plain number text ("1500", "-2.5"), or a fraction as it is being typed ("1," in Turkish).

export interface NumberLimits {
  minimumValue?: number;
  maximumValue?: number;
  /** The step of the plus and minus buttons. @default 1 */
  amount?: number;
  /** Without it the lower bound is never below 0. */
  allowNegative?: boolean;
  allowDecimal?: boolean;
  /** Money: shown and stepped in whole amounts. */
  isCurrency?: boolean;
  /** An empty value is invalid. */
  isRequired?: boolean;
}

export interface NumberRules extends NumberLimits {
  locale: string;
}

export type PairType = 'minimum' | 'maximum';

export type NumberProblem = { kind: 'missing' } | { kind: 'tooLow' | 'tooHigh'; bound: number };

/** A minus that waits for its digits counts as nothing. */
const isBlank = (value: string | undefined) => !value?.trim() || value === '-';

function lowerBound({ allowNegative, minimumValue }: NumberRules) {
  return allowNegative ? minimumValue : Math.max(0, minimumValue ?? 0);
}

export function displayText(value: string | undefined, isFocused: boolean, rules: NumberRules): string {
  const { locale, allowDecimal, isCurrency } = rules;
  if (!value || value === '-') return value ?? '';
  if (isFocused && allowDecimal && value.includes(getLocaleSeparators(locale).decimalSeparator)) return value;
  return formatLocaleNumber(parseLocaleNumber(value, locale), locale, {
    maximumFractionDigits: isCurrency ? 0 : 2,
    useGrouping: !isFocused,
  });
}

/**
 * Whether the last mark in a field came as the other language's. A keyboard may have only that one, by its region or its
 * maker, and the field has shown the language's own in its place ever since.
 */
export function hasOtherMark(text: string, { locale }: NumberRules, hadOtherMark: boolean): boolean {
  const mark = text.match(/[.,](?=[^.,]*$)/)?.[0];
  return !!mark && (hadOtherMark || mark !== getLocaleSeparators(locale).decimalSeparator);
}

/** One to three digits, a mark, and three more. */
const THOUSANDS = /^[1-9]\d{0,2}[.,]\d{3}$/;

/** The digits around the decimal mark. A mark that may stand for either groups thousands where it can. */
function digitsOf(text: string, isAmbiguous: boolean): { whole: string; fraction?: string } {
  // A pasted "120 m2" ends before its unit.
  const run = text.match(/[.,]?\d[\d.,\s]*/)?.[0] ?? text;
  const number = run.replace(/[^\d.,]/g, '').replace(/([.,].*)[.,]$/, '$1');
  const start = Math.max(number.lastIndexOf('.'), number.lastIndexOf(','));
  const isGroupMark = number.indexOf(number.charAt(start)) < start || (isAmbiguous && THOUSANDS.test(number));
  const digits = (part: string) => part.replace(/[.,]/g, '');

  if (start < 0 || isGroupMark) return { whole: digits(number) };
  return { whole: digits(number.slice(0, start)), fraction: number.slice(start + 1) };
}

/** The value to store for what the field now holds. */
export function typedValue(
  text: string,
  { locale, allowDecimal, allowNegative }: NumberRules,
  isOtherMark = hasOtherMark(text, { locale }, false),
): string | undefined {
  if (!text) return undefined;
  const { whole, fraction } = digitsOf(text, isOtherMark || !allowDecimal);
  const sign = allowNegative && /^\D*-/.test(text) ? '-' : '';

  if (allowDecimal && fraction !== undefined) {
    return `${sign}${whole}${getLocaleSeparators(locale).decimalSeparator}${fraction}`;
  }
  const number = Number(sign + whole);
  return /\d/.test(text) && Number.isFinite(number) ? String(number) : sign || text;
}

export interface Step {
  value: string;
  /** The value went straight to the lower bound, which doesn't move the other field of a pair. */
  isJump: boolean;
}

/** What a press on plus or minus stores; nothing when that would leave the bounds. */
export function step(operation: StepOperation, value: string | undefined, rules: NumberRules): Step | undefined {
  const { locale, amount = 1, maximumValue, isCurrency } = rules;
  const lowest = lowerBound(rules);

  if (operation === 'increase') {
    const isBelow = !!lowest && parseLocaleNumber(value, locale) < lowest;
    const hasNoStart = isBlank(value) ? lowest !== undefined : !isValidLocaleNumber(value, locale);
    if (isBelow || hasNoStart) return { value: String(lowest ?? 0), isJump: true };
  }

  const move = isCurrency ? stringNumericOperationForCurrencyLocaleAware : stringNumericOperationLocaleAware;
  const next = move(operation, value ?? '', amount, locale);
  const isOutside =
    operation === 'increase' ? Number(next) > (maximumValue ?? Infinity) : Number(next) < (lowest ?? -Infinity);
  return isOutside ? undefined : { value: next, isJump: false };
}

export function problemOf(value: string | undefined, rules: NumberRules): NumberProblem | undefined {
  if (isBlank(value)) return rules.isRequired ? { kind: 'missing' } : undefined;
  const number = parseLocaleNumber(value, rules.locale);
  const [lowest, highest] = [lowerBound(rules), rules.maximumValue];
  if (lowest !== undefined && number < lowest) return { kind: 'tooLow', bound: lowest };
  if (highest !== undefined && number > highest) return { kind: 'tooHigh', bound: highest };
  return undefined;
}

/** Where the other end of a range must go once this end has met or passed it. 0 is no bound: it neither pushes nor is pushed. */
export function pushedPairValue(end: PairType, own: number, other: number, amount: number): string | undefined {
  const plain = (value: number) => String(Number(value.toFixed(2)));
  if (own === 0 || other === 0) return undefined;
  if (end === 'minimum') return own >= other ? plain(own + amount) : undefined;
  return own <= other ? plain(Math.max(0, own - amount)) : undefined;
}
