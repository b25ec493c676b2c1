/*
 * Guards rules that the types cannot express, across translation targets, voices, date ranges and
 * phone codes. The English texts serve for the labels.
 */
import { files, Languages } from '@/locales';
import { countryPhoneCodeList } from '../reference';
import { dateRangesEnding } from './datePresets';
import { languageList, translateList } from './languageList';
import { openAIVoiceList } from './voiceLists';

const t = files[Languages.En];

test('a text can be translated into all languages or any but its own', () => {
  const targets = translateList({ label: 'Türkçe', value: Languages.Tr }, t);
  // The 0 for all languages comes first, and Turkish, the source, is left out.
  expect(targets.map(({ value }) => value)).toEqual([0, Languages.En, Languages.Es, Languages.Pt]);
  expect(targets[1]?.label).toBe(`Türkçe  >  ${languageList[0].label}`);
});

test('every pair of a gender and a mood names one voice', () => {
  expect(new Set(openAIVoiceList(t).map(({ gender, mood }) => gender + mood)).size).toBe(8);
});

// Months in `Date` count from 0, so (2025, 2, 31) is 31 March. A month earlier there is no 31st,
// hence 28 February.
test.each([
  [new Date(2025, 2, 31), 'Last 1 Month', '2025-02-28', '2025-03-31'],
  [new Date(2025, 0, 15), 'Last 2 Months', '2024-11-15', '2025-01-15'],
  [new Date(2024, 1, 29), 'Last 3 Years', '2021-02-28', '2024-02-29'],
  [new Date(2025, 5, 1), 'Last Year', '2024-01-01', '2024-12-31'],
])('on %s, "%s" runs from %s to %s', (today, ...range) => {
  expect(dateRangesEnding(today)).toContainEqual(range);
});

test('each of the 246 countries is listed once, and a shared calling code finds its main country first', () => {
  expect(new Set(countryPhoneCodeList.map(({ code }) => code)).size).toBe(246);
  // `find` stops at the first match, so the order of the country list decides who gets a shared
  // code. The whole code is compared, so "+1242" does not match "+1".
  const firstWith = (dialCode: string) => countryPhoneCodeList.find((country) => country.dial_code === dialCode)?.flag;
  expect(['+1', '+44', '+90', '+1242'].map(firstWith)).toEqual(['🇺🇸', '🇬🇧', '🇹🇷', '🇧🇸']);
});
