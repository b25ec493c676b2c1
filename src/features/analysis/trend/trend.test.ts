/*
 * Checks the trend screen's logic without rendering: which sub-tabs and filter sets appear, what
 * the request asks for, and how figures are converted, written and ranked. Most cases start from
 * `select` or `filterOf`, which build a real default filter for a kind of property, so they also
 * cover the default codes. Money cases share `inEuros`, with a fixed rate that makes the expected
 * amounts easy to work out. Table cases pass through `rankedRows`, so each expected list fixes the
 * order as well as the text.
 */
import type { TableCell } from '@/components';
import { addParameters } from '@/core/http';
import { euroOption } from '@/core/options';
import type { TrendRecord, TrendRegionRow } from '@/core/records/trend';
import { Countries, Currencies, Levels } from '@/core/reference';
import { files, Languages } from '@/locales';
import type { MapPlace } from '../query/mapPlace';
import { averagesTableList } from './averagesTableList';
import { hasScores, investmentQuery, ownScores, scoreSubject } from './investment/investmentScores';
import type { Notation } from './notation';
import { type Column, rankedRows, regionColumn } from './tables/columns';
import {
  breakdownRows,
  breakdownsTableHeaders,
  priceChangeTableHeaders,
  stockTableHeaders,
} from './tables/trendColumns';
import { getFilter, getQueryText, isSetShown, selectionOf, shapedForCategory, type TrendFilter } from './trendFilter';
import {
  createTrendTypeList,
  optionOf,
  RealEstate,
  type TrendStatus,
  type TrendSubTabValue,
  trendRealEstateList,
} from './trendOptions';
import { hasTrendData, trendQuery } from './trendQuery';

const { Housing, Commercial, Plot, Field } = RealEstate;
const { Try, Eur } = Currencies;
const t = files[Languages.En];
/**
 * A euro is worth 50 lira here, so 5000 lira must come out as 100 €.
 */
const inEuros: Notation = { t, language: Languages.En, currency: Eur, rates: { [Try]: 1, [Eur]: 50 } };
/**
 * The fields shared by the sample rows. Amounts are in lira unless a row also has a
 * `ConvertedCurrencyId`.
 */
const month = { PropertyYear: 2025, PropertyMonth: 1, CurrencyId: Try };

const filterOf = (kind: RealEstate, status: TrendStatus = 'sale', countryId: number = Countries.Turkey) =>
  getFilter(t, { kind, status, countryId, currency: euroOption });
/**
 * Runs the default filter through `selectionOf`, so the cases see the same fallbacks as the
 * screen, such as the room and age codes of land.
 */
const select = (kind: RealEstate, status?: TrendStatus) =>
  selectionOf(optionOf(trendRealEstateList(t), kind), filterOf(kind, status));
const countryOf = (id: number): MapPlace => ({
  activeLevel: Levels.Country,
  country: { id, label: '', level: Levels.Country },
});

// The world has its own short list. A city in Turkey gets every sub-tab, while a district in Spain
// loses the two region tables and the realized sales.
test.each([
  [Levels.World, undefined, 'priceChange stock'],
  [Levels.City, Countries.Turkey, 'trend investment averages priceChange breakdowns realizedTrans stock'],
  [Levels.District, Countries.Spain, 'trend investment averages breakdowns'],
])('the sub-tabs at level %d in country %s', (level, country, values) => {
  expect(createTrendTypeList(level, t, country).map(({ value }) => value)).toEqual(values.split(' '));
});

// The codes for "all" differ: `Rooms` is 5 for housing but 4 for commercial property, where it
// holds a section. Plot and field share category 3 and are told apart by `PropertyType`.
test.each([
  [Housing, { PropertyCategory: 1, PropertyType: 4, Rooms: 5, BuildYear: 5 }, 'Residential For Sale'],
  [Commercial, { PropertyCategory: 2, PropertyType: 5, Rooms: 4, BuildYear: 5 }, 'Commercial For Sale'],
  [Plot, { PropertyCategory: 3, PropertyType: 1, Rooms: 5, BuildYear: 5 }, 'Plot For Sale'],
  [Field, { PropertyCategory: 3, PropertyType: 2, Rooms: 5, BuildYear: 5 }, 'Field For Sale'],
])('kind %d asks for %j', (kind, fields, text) => {
  expect(trendQuery(countryOf(Countries.Turkey), select(kind), 500)).toMatchObject({ ...fields, Wkt: '' });
  expect(getQueryText(select(kind), Languages.En)).toBe(text);
});

test('a narrowed category names the query, and Turkish puts the status first', () => {
  // The value 4 means "all" for housing but a shop here. Comparing it with the housing code would
  // wrongly name the query after the whole commercial kind.
  const shops = { ...select(Commercial, 'rent'), category: { label: 'Shop', value: 4 } };
  expect(getQueryText(shops, Languages.Tr)).toBe('For Rent Shop');
});

describe('the filter modal', () => {
  const commercial = filterOf(Commercial);
  // Category 10 has no rooms, so `shapedForCategory` must hide both the rooms and the age.
  const warehouses = { ...commercial, category: { ...commercial.category, selected: { label: '', value: 10 } } };

  // The expected keys are in the order in which `getFilter` adds them. Status appears for Spain
  // but not for Turkey, and the breakdown appears only on its own sub-tab.
  test.each<[string, TrendFilter, TrendSubTabValue, string]>([
    ['housing in Spain', filterOf(Housing, 'sale', Countries.Spain), 'trend', 'status category divider room year'],
    ['housing in Turkey', filterOf(Housing), 'breakdowns', 'category divider room year breakdown'],
    ['warehouses', warehouses, 'trend', 'category divider'],
    ['a plot', filterOf(Plot), 'breakdowns', 'breakdown'],
    ['an investment', commercial, 'investment', 'budget description'],
  ])('for %s', (_, filter, subTab, keys) => {
    // Both tests are needed: `isHide` depends on the property and the country, `isSetShown` on the
    // sub-tab. Replacing the rooms and the age in a spread keeps their places, so the order
    // survives.
    const shown = Object.entries(shapedForCategory(filter)).filter(
      ([key, set]) => !set.isHide && isSetShown(subTab, set, key),
    );
    expect(shown.map(([key]) => key).join(' ')).toBe(keys);
  });
});

test('an answer needs prices for the chosen status; the world needs only its countries', () => {
  const trend: TrendRecord = {
    General: [month],
    Static: [month],
    Trend: [{ ...month, UnitPriceForSale: 9, UnitPriceForRent: 0 }],
  };
  // The only month has a sale price of 9 and a rent of 0. The same answer therefore passes for
  // sale and fails for rent.
  expect(hasTrendData(trend, Levels.City, select(Housing))).toBe(true);
  expect(hasTrendData(trend, Levels.City, select(Housing, 'rent'))).toBe(false);
  expect(hasTrendData({ ...trend, General: [] }, Levels.City, select(Housing))).toBe(false);
  expect(hasTrendData({ Static: [month] }, Levels.World, select(Housing))).toBe(true);
});

test("averages are converted at the day's rates, and keep their own sign without them", () => {
  // Covers each way of writing a figure: 5000 lira is converted to 100 €, 5.5 is already a
  // percentage, 0.125 is a ratio that rounds to 13 %, and 1200 is a count.
  const row = { ...month, UnitPriceForRent: 5000, Yield: 5.5, StockChangeRent: 0.125, CountForRent: 1200 };
  const lines = (notation: Notation) =>
    averagesTableList(row, select(Housing, 'rent'), notation).map(
      ({ label, value, unit }) => `${label}: ${value} ${unit}`,
    );

  expect(lines(inEuros)).toEqual(
    expect.arrayContaining([
      'Average Unit Rent: 100 €/m²',
      'Yield: 5.50 %',
      'Stock Quantity: 1,200 units',
      'Stock Changes: 13 %',
    ]),
  );
  // Without rates the amount stays 5,000 and keeps the lira sign, instead of getting a euro sign
  // it was not converted for.
  expect(lines({ ...inEuros, rates: null })[0]).toBe('Average Unit Rent: 5,000 ₺/m²');
  expect(lines({ ...inEuros, language: Languages.Tr })).toContain('Yield: 5,50 %');
  expect([Housing, Field].map((kind) => averagesTableList(row, select(kind), inEuros).length)).toEqual([12, 6]);
});

describe('tables', () => {
  const textOf = (cell: TableCell) => (typeof cell === 'string' ? cell : cell.text);
  // Ranks before it writes, so the expected lines are in the order of the table and not of the
  // input.
  const lines = <Row>(columns: Column<Row>[], rows: Row[]) =>
    rankedRows(columns, rows).map((row) => row.map(textOf).join('; '));
  // `regionColumn` may return `undefined`. The empty list then disappears in `flat`, which keeps
  // the result a plain list of columns.
  const withCities = (columns: Column<TrendRegionRow>[]) => [regionColumn(t, Levels.Country) ?? [], columns].flat();
  const city = (CityId: number, figures: Partial<TrendRegionRow>) => ({
    ...month,
    CityId,
    CityName: `C${CityId}`,
    ...figures,
  });

  test('price changes rank falls above missing figures, and an unconverted row keeps its sign', () => {
    // City 1 rises by 0.004 %, which rounds to 0 and counts as missing, so it goes below city 2
    // with its fall of 5 %. Only city 3 is marked as converted to euros, so city 1 keeps its lira
    // sign.
    const rows = [
      city(1, { AnnualPriceChangeSale: 0.00004, UnitPriceForSale: 30_000.4 }),
      city(2, { AnnualPriceChangeSale: -0.05, PriceForSale: 0 }),
      city(3, { AnnualPriceChangeSale: 0.1235, UnitPriceForSale: 600, PriceForSale: 72_000, ConvertedCurrencyId: Eur }),
    ];
    expect(lines(withCities(priceChangeTableHeaders(select(Plot), inEuros)), rows)).toEqual([
      'C3||3; 12.35 %; 600 €/m²; 72,000 €',
      'C2||2; -5.00 %; -; -',
      'C1||1; -; 30,000 ₺/m²; -',
    ]);
    expect(priceChangeTableHeaders(select(Field), inEuros)).toHaveLength(6);
  });

  test('stock reads the fields of the chosen status', () => {
    // City 1 has 5000 listings for sale but only 987 for rent. It would come first if the sale
    // count were read by mistake.
    const rows = [
      city(1, { CountForRent: 987, CountForSale: 5000, StockChangeRent: -0.004 }),
      city(2, {
        CountForRent: 1234,
        ListingPeriodForRent: 30,
        ComparableAreaForRent: 95,
        AverageAgeForRent: 12,
        StockChangeRent: 0.08,
      }),
    ];
    expect(lines(withCities(stockTableHeaders(select(Housing, 'rent'), inEuros)), rows)).toEqual([
      'C2||2; 1,234 units; 30 day(s); 95 m²; 12 year(s); 8 %',
      'C1||1; 987 units; -; -; -; -',
    ]);
  });

  test('a breakdown leaves out odd layouts and buckets without prices', () => {
    const bucket = (ListingType: string, CountForSaleRatio: number, MinUnitPriceForSale = 5000) => ({
      ListingType,
      CountForSaleRatio,
      MinUnitPriceForSale,
      CurrencyId: Try,
    });
    // "3+2" is an unshown layout and "2+1" has no price, so both go. "1+1" stays, but its share of
    // 0.004 rounds to 0 and puts it last.
    const trend = {
      HouseType: [bucket('1+1', 0.004), bucket('3+2', 0.5), bucket('2+1', 0.3, 0), bucket('Stüdyo', 0.2)],
    };
    // Keeps the name, the share, the area and the minimum unit price.
    const columns = breakdownsTableHeaders(select(Housing), inEuros).slice(0, 4);
    expect(lines(columns, breakdownRows(trend, select(Housing), inEuros))).toEqual([
      'Studio; 20 %; -; 100 €/m²',
      '1+1; -; -; 100 €/m²',
    ]);
    // A plot lacks the amortization column, and a field has it.
    expect([Plot, Field].map((kind) => breakdownsTableHeaders(select(kind), inEuros).length)).toEqual([9, 10]);
  });
});

describe('investment scores', () => {
  // The budget of 100,000 € becomes 5,000,000 lira for Turkey and stays as it is for Spain.
  // Housing sends no `PropertyType`.
  test.each([
    [Countries.Turkey, Field, '?Budget=5000000&CurrencyId=1&PropertyCategory=3&PropertyType=2&CountryId=1&Level=9'],
    [Countries.Spain, Housing, '?Budget=100000&CurrencyId=3&PropertyCategory=1&CountryId=2&Level=9'],
  ])("a budget goes in country %d's own currency", (country, kind, query) => {
    const selection = { ...select(kind), budget: 100_000 };
    expect(addParameters('', investmentQuery(countryOf(country), selection, inEuros))).toBe(
      `${query}&InvestmentPurpose=1`,
    );
    // The text for the user keeps the display currency, even where the request uses lira.
    expect(scoreSubject(selection, inEuros)).toMatch(/ - Budget 100,000 €$/);
  });

  test("the place's own row counts only with a total", () => {
    const own = { Level: Levels.City, TotalInvestmentScore: 61 };
    const county = { Level: Levels.County, TotalInvestmentScore: 9 };
    // `toBe` checks that the very same row object is returned, and not a copy.
    expect(ownScores([own, county, county])).toBe(own);
    expect(ownScores([{ Level: Levels.City }, county])).toBeUndefined();
    expect([[], [{ Level: Levels.City }], [own]].map(hasScores)).toEqual([false, false, true]);
  });
});
