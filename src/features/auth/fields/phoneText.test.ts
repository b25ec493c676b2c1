/*
 * Checks how a phone field picks a dial code and turns typed characters into the number it shows.
 * The tables cover the starting country, the country read from a number, and formatting. The last
 * test joins `formatTyped` and `typedPart` in a loop, as the field does.
 */
import { Languages } from '@/locales';
import { dialCodeOf, formatTyped, getCode, typedPart } from './phoneText';

// Country 1276 is known but has no region, so the result is `undefined` and the Turkish language
// does not step in.
test.each([
  [2, Languages.Tr, 'ES'],
  [1276, Languages.Tr, undefined],
  [null, Languages.Pt, 'PT'],
  [null, Languages.En, 'US'],
])('a device in country %s with language %s starts at %s', (CountryId, language, region) => {
  const geoMap = CountryId === null ? null : { features: [{ id: 1, properties: { CountryId } }] };
  expect(getCode(geoMap, language)?.value).toBe(region);
});

// The first number begins with both +1 and +1684, and the longer code wins.
test.each([
  ['+16846331234', 'AS'],
  ['+442079460000', 'GB'],
  ['05321234567', undefined],
])('%s belongs to %s', (phone, region) => {
  expect(dialCodeOf(phone)?.value).toBe(region);
});

test.each([
  ['0', ''],
  ['05321234567', '+90 532 123 45 67'],
  ['+90 532 1234', '+90 5321234'],
  ['+34612345678', '+34 612 34 56 78'],
])('with Turkey chosen, %s shows as "%s"', (typed, shown) => {
  expect(formatTyped(typed, dialCodeOf('+90'))).toBe(shown);
});

test.each([
  ['05321234567', '+49 5321 234567', '+90 532 123 45 67'],
  ['+90 5321234567', '+90 532 123 45 67', '+90 532 123 45 67'],
])('%s, typed letter by letter, shows as %s in Germany and as %s once Turkey is chosen', (letters, before, after) => {
  const country = dialCodeOf('+49');
  let typed = '';
  // Each pass appends a letter to the shown text. From the sixth character on that text starts
  // with +49, which `typedPart` must strip, or Turkey could not replace it later.
  for (const letter of letters) {
    const text = formatTyped(typed, country);
    typed = typedPart(text + letter, { typed, text, country });
  }
  expect([formatTyped(typed, country), formatTyped(typed, dialCodeOf('+90'))]).toEqual([before, after]);
});
