import fc from 'fast-check';
import { Languages } from '@/locales';
import {
  getLocaleSeparators,
  isValidLocaleNumber,
  parseLocaleNumber,
  stringNumericOperationForCurrencyLocaleAware,
  stringNumericOperationLocaleAware,
} from './numberInput';
import { decimalToFloat, decimalToInteger, formatLocaleNumber, formatPiece } from './numbers';

const locales = ['tr-TR', 'en-US', 'es-ES', 'pt-PT'];

test.each([
  ['tr-TR', ',', '.'],
  ['en-US', '.', ','],
  ['es-ES', ',', '.'],
  ['pt-PT', ',', '\u00a0'],
  ['not a locale', '.', ','],
])('%s marks decimals with "%s" and groups with "%s"', (locale, decimalSeparator, groupSeparator) => {
  expect(getLocaleSeparators(locale)).toEqual({ decimalSeparator, groupSeparator });
});

test.each([
  ['1.234,56', 'tr-TR', 1234.56],
  ['1,234.56', 'en-US', 1234.56],
  ['1,5', 'es-ES', 1.5],
  ['1,5', 'pt-PT', 1.5],
  ['1.234,5', 'pt-PT', 1234.5],
  ['1.5', 'tr-TR', 1.5],
  [' -12,5 m² ', 'tr-TR', -12.5],
  ['abc', 'en-US', 0],
  [undefined, 'en-US', 0],
])('%p in %s reads as %d', (text, locale, number) => {
  expect(parseLocaleNumber(text, locale)).toBe(number);
});

test('a number shown with decimals reads back as itself in every language', () => {
  fc.assert(
    fc.property(fc.constantFrom(...locales), fc.integer({ min: 1, max: 2 ** 31 - 1 }), (locale, cents) => {
      const shown = formatLocaleNumber(cents / 100, locale, { minimumFractionDigits: 2 });
      expect(parseLocaleNumber(shown, locale)).toBe(cents / 100);
    }),
  );
});

test('only a number that overflows is invalid', () => {
  expect(['', 'abc', '1e999'].map((text) => isValidLocaleNumber(text, 'en-US'))).toEqual([true, true, false]);
});

test('stepping writes plain numbers without floating-point dust', () => {
  expect(stringNumericOperationLocaleAware('increase', '2,5', 1, 'tr-TR')).toBe('3.5');
  expect(stringNumericOperationLocaleAware('decrease', '0.3', 0.1, 'tr-TR')).toBe('0.2');
  expect(stringNumericOperationForCurrencyLocaleAware('increase', '2,5', 1, 'tr-TR')).toBe('4');
});

test('counts are whole and follow the language, and percentages never read as minus zero', () => {
  expect([
    formatPiece(1233.567, Languages.Tr),
    formatPiece(1234, Languages.En),
    formatPiece(1.6, Languages.En),
    formatPiece(null, Languages.En),
  ]).toEqual(['1.234', '1,234', '2', '0']);
  expect([decimalToFloat(0.1234, 1), decimalToFloat(-0.0001, 1), decimalToFloat(0, 2)]).toEqual(['12.3', '0.0', '0']);
  expect([decimalToInteger(0.506), decimalToInteger(-0.0001)]).toEqual([51, 0]);
});
