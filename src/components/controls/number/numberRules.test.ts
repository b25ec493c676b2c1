import {
  displayText,
  type NumberLimits,
  type NumberRules,
  problemOf,
  pushedPairValue,
  step,
  typedText,
  typedValue,
} from './numberRules';

const turkish = (limits: NumberLimits = {}) => ({ locale: 'tr-TR', ...limits });

/** Returns what a field shows after these keys. "<" deletes. */
const press = (keys: string, rules: NumberRules) =>
  [...keys].reduce((shown, key) => typedText(key === '<' ? shown.slice(0, -1) : shown + key, rules), '');

test.each<[string, string, NumberLimits, string | undefined]>([
  ['tr-TR', '', {}, undefined],
  ['tr-TR', '1.500', {}, '1500'],
  ['tr-TR', '007', {}, '7'],
  ['tr-TR', '1,', { allowDecimal: true }, '1,'],
  ['tr-TR', '1,5', {}, '1'],
  ['tr-TR', '1.250.000,00 ₺', {}, '1250000'],
  ['tr-TR', '1,250.5 m²', { allowDecimal: true }, '1250,5'],
  ['tr-TR', '640.80', { allowDecimal: true }, '640,80'],
  ['tr-TR', '0.125', { allowDecimal: true }, '0,125'],
  ['tr-TR', '120 m2', {}, '120'],
  ['en-US', '12,5', {}, '12'],
  ['en-US', '.5', {}, '0'],
  ['en-US', '1.500', {}, '1500'],
  ['es-ES', '2,5', { allowDecimal: true }, '2,5'],
  ['en-US', '1,234.5', { allowDecimal: true }, '1234.5'],
  ['en-US', '-3', {}, '3'],
  ['en-US', '-3', { allowNegative: true }, '-3'],
  ['en-US', '-', { allowNegative: true }, '-'],
  ['en-US', ',', {}, undefined],
])('in %s, typing "%s" with %j stores %s', (locale, text, limits, stored) => {
  expect(typedValue(text, { locale, ...limits })).toBe(stored);
});

test.each([
  ['tr-TR', '12.50', '12,5'],
  ['tr-TR', '12.500', '12.500'],
  ['tr-TR', '12,500', '12,5'],
  ['tr-TR', '1.234,5', '1.234,5'],
  ['tr-TR', '1,,5', '1,5'],
  ['tr-TR', '1,5.', '1,5'],
  ['en-US', '-1,5', '-1.5'],
  ['en-US', '1,250', '1,250'],
  ['en-US', '1,250,000', '1,250,000'],
  ['tr-TR', '-0,5', '-0,5'],
  ['tr-TR', '15.000<', '1.500'],
  ['en-US', '1,500<<25', '1,525'],
  ['tr-TR', '1.250,75<<<', '1.250'],
])('in %s, the keys "%s" ("<" deletes) mean "%s" in the end', (locale, keys, meaning) => {
  const rules = { locale, allowDecimal: true, allowNegative: true };
  const typed = press(keys, rules);
  expect(displayText(typedValue(typed, rules), false, rules)).toBe(meaning);
});

test.each([
  ['tr-TR', '85,5', '85'],
  ['tr-TR', '98.50', '98'],
  ['en-US', '12.5', '12'],
  ['tr-TR', '1.085', '1085'],
  ['en-US', '1.085,5', '1085'],
  ['tr-TR', '1.250.000', '1250000'],
  ['es-ES', '695.500,50', '695500'],
  ['es-ES', '15.000<', '1500'],
  ['tr-TR', '1.5000', '15000'],
  ['tr-TR', '-1,5', '-1'],
  ['tr-TR', '05', '5'],
])('in %s, a field for whole numbers reads the keys "%s" ("<" deletes) as %s', (locale, keys, value) => {
  const rules = { locale, allowNegative: true };
  const typed = press(keys, rules);
  expect(typedValue(typed, rules)).toBe(value);
});

test.each<[string, boolean, NumberLimits, string]>([
  ['1500', false, {}, '1.500'],
  ['1500', true, {}, '1500'],
  ['2.5', true, { allowDecimal: true }, '2,5'],
  ['1,', true, { allowDecimal: true }, '1,'],
  ['1,', false, { allowDecimal: true }, '1'],
  ['-', false, { allowNegative: true }, '-'],
  ['1234.4', false, { isCurrency: true }, '1.234'],
])('in Turkish, "%s" (focused: %s, %j) shows as "%s"', (value, isFocused, limits, shown) => {
  expect(displayText(value, isFocused, turkish(limits))).toBe(shown);
});

test.each<['increase' | 'decrease', string | undefined, NumberLimits, string | undefined]>([
  ['increase', undefined, {}, '0'],
  ['increase', undefined, { minimumValue: 5 }, '5'],
  ['increase', undefined, { allowNegative: true, minimumValue: -15 }, '0'],
  ['increase', undefined, { allowNegative: true, amount: 2 }, '2'],
  ['increase', '2', { minimumValue: 10 }, '10'],
  ['increase', '10', { maximumValue: 10 }, undefined],
  ['increase', '0.2', { amount: 0.1 }, '0.3'],
  ['decrease', undefined, {}, undefined],
  ['decrease', undefined, { allowNegative: true }, '-1'],
  ['decrease', '0', { minimumValue: -5 }, undefined],
  ['decrease', '20', { maximumValue: 10 }, '19'],
])('%s of %s with %j gives %s', (operation, value, limits, stored) => {
  expect(step(operation, value, turkish(limits))).toBe(stored);
});

test.each<[string | undefined, NumberLimits, object | undefined]>([
  [undefined, { minimumValue: 5 }, undefined],
  [' ', { isRequired: true }, { kind: 'missing' }],
  ['-', { isRequired: true, allowNegative: true }, { kind: 'missing' }],
  ['0', { isRequired: true }, undefined],
  ['0,5', { minimumValue: 1 }, { kind: 'tooLow', bound: 1 }],
  ['1', { maximumValue: 0, allowNegative: true }, { kind: 'tooHigh', bound: 0 }],
])('the problem of "%s" with %j is %j', (value, limits, problem) => {
  expect(problemOf(value, turkish(limits))).toEqual(problem);
});

test.each([
  ['minimum', 50, 0, undefined],
  ['minimum', 50, 50, '55'],
  ['minimum', 50, 60, undefined],
  ['minimum', 0, 0, undefined],
  ['maximum', 3, 50, '0'],
  ['maximum', 3, 0, undefined],
  ['maximum', 0, 50, undefined],
] as const)('a %s of %d pushes the other end from %d to %s', (end, own, other, pushed) => {
  expect(pushedPairValue(end, own, other, 5)).toBe(pushed);
});
