import { euroOption, type LanguageOption, languageList } from '@/core/options';
import { Currencies } from '@/core/reference';
import { files } from '@/locales';
import { getTableData } from './cardTables';
import { bestOfList, createComparisonData } from './comparedFigures';
import { toFavoriteItemCard } from './favoriteItemCard';

test('the best of a list: ties all win, zeros never do, except a new building', () => {
  const marks = bestOfList([
    { Price: 100, BuildingAge: 0, InvestmentScore: 0 },
    { Price: 100, BuildingAge: 5, Area: 80 },
    { Price: 0, Area: 70 },
  ]);
  expect(marks.map((flags) => [...flags])).toEqual([['BuildingAge', 'Price'], ['Price', 'Area'], []]);
});

test('sales are compared with sales, and rents with rents', () => {
  const display = { currency: null, rates: null, locale: 'en-US' };
  const cards = [
    { RealtyPrice: 5_000_000, PropertyPriceTypeId: 1 },
    { RealtyPrice: 4_000_000, PropertyPriceTypeId: 1 },
    { RealtyPrice: 30_000, PropertyPriceTypeId: 2 },
    { RealtyPrice: 20_000, propertyPriceType: 2 },
  ].flatMap((listing) => toFavoriteItemCard({ TavorinId: 1, ...listing }, display) ?? []);
  const marked = (shown: typeof cards) => bestOfList(shown).map((flags) => flags.has('Price'));

  expect(marked(cards)).toEqual([false, true, false, true]);
  expect(marked(cards.slice(0, 3))).toEqual([false, true, false]);
  const [, sale = {}, rent = {}, lowerRent = {}] = cards;
  expect([createComparisonData(rent, sale), createComparisonData(lowerRent, rent)].map((flags) => [...flags])).toEqual([
    [],
    ['Price'],
  ]);
});

test.each([
  [{ InvestmentScore: 60, Price: 5 }, { InvestmentScore: 60, Price: 6 }, ['Price']],
  [{ Room: 2, BuildingAge: 1 }, {}, ['Room']],
  [{ PricePerSquareMeter: 0 }, { PricePerSquareMeter: 900 }, []],
])('%j against %j leads in %j', (a, b, figures) => {
  expect([...createComparisonData(a, b)]).toEqual(figures);
});

test.each([
  [{ date: '', 1: 1, 2: 40, 3: 50, 4: 60 }, '100,000 €', 100_000],
  [null, '5,000,000 ₺', undefined],
])('with the rates %j a lira price shows to a euro user as %s', (rates, text, compared) => {
  const listing = { TavorinId: 1, RealtyPrice: 5_000_000, CurrencyId: Currencies.Try, Images: 'a.jpg;b.jpg' };
  const card = toFavoriteItemCard(listing, { currency: euroOption, rates, locale: 'en-US' });
  expect(card).toMatchObject({ FormattedPrice: text, Price: compared, MapImage: 'a.jpg' });
});

test('a price per m² of a few euros is shown and compared with its decimals, and the yield in the language', () => {
  const listing = { TavorinId: 1, RealtyPrice: 9000, UnitPrice: 1.256, CurrencyId: Currencies.Eur };
  const display = { currency: euroOption, rates: null, locale: 'tr-TR' };
  const card = toFavoriteItemCard({ ...listing, Valuation: { Yield: 5.5 } }, display);
  expect(card).toMatchObject({ FormattedPricePerSquareMeter: '1,26 €/m²', PricePerSquareMeter: 1.26 });
  const yieldIn = (language: LanguageOption) =>
    card && getTableData(card, files[language.value], language).primary[2]?.value;
  const yields = languageList.map((language) => [language.code, yieldIn(language)]);
  expect(Object.fromEntries(yields)).toEqual({ tr: '%5,50', en: '%5.50', es: '%5,50', pt: '%5,50' });
});
