/*
 * Checks the text helpers mostly through tables of inputs and exact results. Many rows exist for
 * one edge: a missing field, a letter outside English, a negative number or a hash that overflows.
 * `mergeByKey` and `generateUUIDv4` are imported from their own modules, the rest through the
 * index.
 */
import { Countries } from '../reference';
import {
  getLetters,
  getOrdinal,
  isEqualObjects,
  isValidPhoneNumber,
  parsePhoneNumber,
  parsePhoneNumberByCountry,
  stringToColor,
  strip_tags,
  toTitleCase,
  validateEmail,
} from '.';
import { mergeByKey } from './records';
import { generateUUIDv4 } from './words';

test.each([
  ['ada.kaya@mail.co', true],
  ['ada@[10.0.0.1]', true],
  ['ada@localhost', false],
  ['ada..kaya@mail.co', false],
  ['ada@mail.c', false],
  ['ada kaya@mail.co', false],
])('%s is an e-mail address: %s', (text, isValid) => {
  expect(validateEmail(text)).toBe(isValid);
});

test('a phone number is read in the region given, else in that of the language', () => {
  const turkish = { countryId: Countries.Turkey };
  expect(parsePhoneNumber('05321234567', null, turkish)).toBe('+90 532 123 45 67');
  // Without a country there is no region to assume, so the number comes back unchanged.
  expect(parsePhoneNumber('05321234567', null, {})).toBe('05321234567');
  expect(parsePhoneNumber('612345678', 'ES', turkish)).toBe('+34 612 34 56 78');
  expect(parsePhoneNumberByCountry('912345678', Countries.Portugal)).toBe('+351 912 345 678');
  expect(['5321234567', '532', ''].map((number) => isValidPhoneNumber(number, 'TR'))).toEqual([true, false, false]);
});

test.each([
  [{ Name: 'ali', Surname: 'Kaya' }, 'AK'],
  [{ Name: 'Ali' }, 'AL'],
  [{ Surname: 'K' }, 'K'],
  [{ Name: '🏠 Office', Surname: 'Kaya' }, '🏠K'],
  [{}, 'UN'],
])('the initials of %j are %s', (person, initials) => {
  expect(getLetters(person)).toBe(initials);
});

// "abc" hashes to 96354, and 96354 % 360 is 234. "Seller" exceeds 32 bits and wraps to
// -1822147681, whose remainder is -121.
test('a hue keeps the sign of its hash', () => {
  expect(stringToColor('abc', 50, 20)).toBe('hsla(234, 50%, 20%, 1)');
  expect(stringToColor('Seller', 100, 75, 0.6)).toBe('hsla(-121, 100%, 75%, 0.6)');
});

// A digit is no letter, so the "a" of "3a" starts a run. A combining accent belongs to the run, so
// the letter after it stays small.
test.each([
  ['en', 'ayşe yılmaz', 'Ayşe Yılmaz'],
  ['en', "jean-luc o'NEIL ", "Jean-Luc O'Neil "],
  ['en', 'irem 3a', 'Irem 3A'],
  ['en', 'e\u0301lia', 'E\u0301lia'],
  ['pt', 'ALİ İBRAHİM', 'Ali İbrahim'],
  ['tr', 'ALİ YILDIZ IŞIK', 'Ali Yıldız Işık'],
  ['tr', 'ayşe irem', 'Ayşe İrem'],
])('in %s, %j in title case is %j', (languageCode, text, expected) => {
  expect(toTitleCase(text, languageCode)).toBe(expected);
});

test('ordinals', () => {
  // 11, 13 and 112 are teens by their last two digits. For -1 the remainder is -1, which finds no
  // ending in the list, so "th" is used.
  const english = [1, 2, 3, 4, 11, 13, 21, 112, -1].map((number) => getOrdinal(number, 'day', { code: 'en' }));
  expect(english.join(' ')).toBe('1st 2nd 3rd 4th 11th 13th 21st 112th -1th');
  const others = ['tr', 'es', 'pt', 'de'].map((code) => [
    getOrdinal(1, 'day', { code }),
    getOrdinal(1, 'floor', { code }),
  ]);
  expect(others.join(' ')).toBe('1.,1. 1.º,1.ª 1.º,1.º 1th,1th');
});

test('tags become blanks unless allowed, and comments vanish', () => {
  // The two blanks before "e" come from `<br/>` and `<i>`, the one after it from `</i>`.
  expect(strip_tags('a<!-- x -->b<?php y ?><B>c</B><br/><i class="d">e</i>', '<b>')).toBe('ab<B>c</B>  e ');
});

test.each([
  [{ a: [1, { b: 2 }] }, { a: [1, { b: 2 }] }, true],
  [{ a: 1 }, { a: '1' }, false],
  [{ a: [1] }, { a: [1, 2] }, false],
])('%j equals %j: %s', (first, second, isEqual) => {
  expect(isEqualObjects(first, second)).toBe(isEqual);
});

// The order comes from JavaScript objects, which list whole-number keys first and ascending by
// value, so "2" precedes "10".
test('records with one key are merged, those of whole numbers first', () => {
  const rows = [{ id: 'b', x: 1 }, { id: '10' }, { id: '2' }, { id: 'b', y: 2 }];
  expect(mergeByKey(rows, 'id')).toEqual([{ id: '2' }, { id: '10' }, { id: 'b', x: 1, y: 2 }]);
});

test('a random UUID is one of version 4', () => {
  expect(generateUUIDv4()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
});
