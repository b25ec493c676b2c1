import { Currencies } from '@/core/reference';
import { MatchOrder, shownMatches } from './matchRows';

const rows = [
  { Title: 'Sea flat', RealtyPrice: 950.75, CurrencyId: Currencies.Usd, UpdateDate: '2025-02-01T10:00:00' },
  { Title: 'Villa', RealtyPrice: '1.200.000', UpdateDate: '2025-03-01T10:00:00' },
  { Title: 'Garden FLAT', AdjustedPrice: 2000, UpdateDate: '2025-01-01T10:00:00' },
  { Title: 'Bare' },
];

test.each([
  ['', undefined, 'Sea flat, Villa, Garden FLAT, Bare'],
  ['', MatchOrder.Lowest, 'Bare, Garden FLAT, Sea flat, Villa'],
  ['', MatchOrder.Newest, 'Villa, Sea flat, Garden FLAT, Bare'],
  ['Flat', MatchOrder.Highest, 'Sea flat, Garden FLAT'],
  ['flat', MatchOrder.Oldest, 'Garden FLAT, Sea flat'],
])('the search "%s" in order %s shows %s', (text, order, titles) => {
  const inLira = (amount: number, from?: number | null) => amount * (from === Currencies.Usd ? 40 : 1);
  expect(shownMatches(rows, text, order, inLira).map(({ Title }) => Title)).toEqual(titles.split(', '));
});
