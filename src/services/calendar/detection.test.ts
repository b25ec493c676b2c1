import { files } from '@/locales';
import { convertCalendarsToMap } from './appCalendars';
import { CALENDAR_CATEGORIES, getCalendarTitleByCategory } from './categories';
import { analyzeCalendarDetection, calculateCalendarScore, detectCalendarCategory } from './detection';

test("the app's own titles are recognised in every language", () => {
  for (const t of Object.values(files)) {
    const titles = CALENDAR_CATEGORIES.map((category) => getCalendarTitleByCategory(category, t));
    expect(titles.map(detectCalendarCategory)).toEqual(CALENDAR_CATEGORIES);
  }
});

test.each([
  ['Seller and buyer', 'BUYER'],
  ['Negotiations', 'BUYER'],
  ['Seller Negotiations', 'SELLER'],
  ['Work with the team', undefined],
])('"%s" names the category %s', (title, category) => {
  expect(detectCalendarCategory(title)).toBe(category);
});

test.each([
  ['Tavorin | Buyer Negotiations', 900 + 100 + 300 + 50 + 72],
  ['Tavorin | Diğer', 1000 + 200 + 300 + 10 + 85],
  ['ziyaret', 500 + 100 + 300 + 93],
  ['Tavorin', 500 + 50 + 93],
])('"%s" scores %i', (title, score) => {
  expect(calculateCalendarScore({ title })).toBe(score);
});

test('a word of two categories is found in both, and lowers the confidence', () => {
  expect(analyzeCalendarDetection('Negotiation')).toEqual({
    detectedType: 'BUYER',
    allMatches: ['BUYER', 'SELLER'],
    confidence: 'medium',
    language: 'english',
    matchDetails: { BUYER: ['negotiation'], SELLER: ['negotiation'] },
  });
});

test('of equal calendars the same one is chosen in any order', () => {
  const entry = (id: string) => ({ id, title: 'Tavorin | Other', type: 'OTHER' as const, color: '', isHidden: false });
  const entries = [entry('9'), entry('10')];
  expect([entries, [...entries].reverse()].map(convertCalendarsToMap)).toEqual([{ OTHER: '10' }, { OTHER: '10' }]);
});
