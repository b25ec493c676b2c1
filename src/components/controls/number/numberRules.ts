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

const isBlank = (value: string | undefined) => !value?.trim();

function lowerBound({ allowNegative, minimumValue }: NumberRules) {
  return allowNegative ? minimumValue : Math.max(0, minimumValue ?? 0);
}

export function displayText(value: string | undefined, isFocused: boolean, rules: NumberRules): string {
  const { locale, allowDecimal, isCurrency } = rules;
  if (!value) return '';
  if (isFocused && allowDecimal && value.includes(getLocaleSeparators(locale).decimalSeparator)) return value;
  return formatLocaleNumber(parseLocaleNumber(value, locale), locale, {
    maximumFractionDigits: isCurrency ? 0 : 2,
    useGrouping: !isFocused,
  });
}

/** The decimal pad of iOS has one mark, the device's own. It starts a fraction whatever the app's language writes. */
export function withDecimalKey(text: string, { locale, allowDecimal }: NumberRules): string {
  return allowDecimal ? text.replace(/^(-?\d*)[.,]$/, `$1${getLocaleSeparators(locale).decimalSeparator}`) : text;
}

/** The value to store for what the field now holds. */
export function typedValue(text: string, { locale, allowDecimal, allowNegative }: NumberRules): string | undefined {
  if (!text) return undefined;
  const { decimalSeparator } = getLocaleSeparators(locale);
  const kept = [...text]
    .filter((mark) => /\d/.test(mark) || (allowDecimal && mark === decimalSeparator) || (allowNegative && mark === '-'))
    .join('');

  if (!kept || !isValidLocaleNumber(kept, locale)) return text;
  return kept.includes(decimalSeparator) ? kept : String(parseLocaleNumber(kept, locale));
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
