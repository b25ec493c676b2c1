import type { PolygonRecord } from '@/core/geometry';
import { findLanguage, languageList } from '@/core/options';
import type { TrendMetric, TrendRegionRow } from '@/core/records/trend';
import { Currencies, heatMapColorList, Levels } from '@/core/reference';
import { files, Languages } from '@/locales';
import { type Colouring, colourLevel, getHeatMapColor } from './colouring';
import { type CountInputs, countThematics } from './counts';
import { isWorthShowing, legendLayout } from './legend';
import {
  countColouring,
  demographyColouring,
  demographyValue,
  electionColouring,
  type Notation,
  trendColouring,
} from './rules';

const [lowest, highest] = [heatMapColorList[0], heatMapColorList[10]];
const t = files[Languages.En];
const notation: Notation = {
  t,
  language: languageList.find(({ value }) => value === Languages.En) ?? languageList[0],
  currency: Currencies.Usd,
  rates: { date: '', 1: 1, 2: 40, 3: 45, 4: 52 },
};

const inTurkish = { ...notation, language: findLanguage(Languages.Tr) ?? notation.language };

// Ids come as texts in some levels.
const counties: PolygonRecord[] = ['A', 'B', 'C'].map((original, i) => ({ id: `${i + 1}`, original, coordinates: [] }));

function paint(colouring: Colouring | undefined) {
  if (!colouring) throw new Error('There is no colouring.');
  const { polygons, rangeValue } = colourLevel(counties, Levels.City, colouring);
  return { labels: polygons.map(({ label }) => label), colors: polygons.map(({ color }) => color), rangeValue };
}

test.each([
  [0, 0, 0, lowest],
  [0, 10, 5, '#ffffbf80'],
  [0, 10, 9.9, heatMapColorList[9]],
  [-4, 10, 10, highest],
  [0, -3, -3, highest],
])('on a scale from %d to %d, %d is %s', (min, max, value, color) => {
  expect(getHeatMapColor(min, max, value)).toBe(color);
});

describe('counts', () => {
  const agents = (...counts: number[]) => {
    const rows = counts.map((RealtorCount, i) => ({ CountyId: i + 1, RealtorCount }));
    return paint(countThematics.agents && countColouring(rows, countThematics.agents, notation));
  };

  test('a region with no row or a count of 0 stays plain', () => {
    expect(agents(1234, 0)).toEqual({
      labels: ['A (1,234 Ppl.)', 'B', 'C'],
      colors: [highest, 'transparent', 'transparent'],
      rangeValue: { header: 'Agent(s)', symbol: 'Ppl.', min: '0', max: '1,234' },
    });
  });

  test('a count of 0 is one: the colours and the legend start there', () => {
    expect(agents(0, 5, 10)).toMatchObject({
      colors: ['transparent', heatMapColorList[5], highest],
      rangeValue: { min: '0', max: '10' },
    });
  });

  test('equal counts are measured from 0, and none at all have no legend', () => {
    expect(agents(5, 5, 5)).toMatchObject({ colors: [highest, highest, highest], rangeValue: { min: '0', max: '5' } });
    expect(agents().rangeValue).toBeUndefined();
  });

  const inputs = {
    userId: 'u',
    investmentData: { Level: 3, Sort: 11, CountryId: 2, CityId: 201, CountyId: 7, DistrictId: 8 },
    valuationData: { Rooms: 3, HasContact: false },
  };
  const filter =
    'ItemSize=1000&OrderBy=1&PropertyCategory=0&PropertyPriceType=1&PropertyType=4&Rooms=3&HasContact=false&Sort=2&UserId=u';

  test.each<[string, Levels, CountInputs['ids'], string]>([
    ['home', Levels.World, {}, 'Level=10&Sort=11'],
    ['investment', Levels.City, { countryId: 1, cityId: 34 }, 'Level=1&Sort=11&CountryId=1&CityId=34'],
    ['valuations', Levels.Country, { countryId: 2 }, `ActivePageNumber=1&DataLevel=9&${filter}&CountryId=2&CityId=1`],
    [
      'valuations',
      Levels.City,
      { countryId: 1, cityId: 6 },
      `ActivePageNumber=1&DataLevel=1&${filter}&CountryId=1&CityId=6&CountyId=1`,
    ],
    ['agents', Levels.County, { countryId: 1, cityId: 6, countyId: 9 }, 'Level=2&CountryId=1&CityId=6&CountyId=9'],
  ])('the %s tab at level %d asks about the place shown', (tab, level, ids, query) => {
    expect(countThematics[tab]?.urlOf({ ...inputs, level, ids })?.split('?')[1]).toBe(query);
  });
});

describe('trends', () => {
  const price: TrendMetric = { label: '', head: 'Price', value: 'PriceForSale', key: 'Price', unit: '$' };
  const trend = (Filters: TrendMetric, ...rows: Partial<TrendRegionRow>[]) => {
    const Static = rows.map((row, i) => ({
      PropertyYear: 2025,
      PropertyMonth: 1,
      CurrencyId: 1,
      CountyId: i + 1,
      ...row,
    }));
    return paint(trendColouring({ Static, Filters, Type: 'Housing' }, notation));
  };

  test.each<[string, Partial<TrendMetric>, Partial<TrendRegionRow>, string]>([
    ['a price in lira is converted', {}, { PriceForSale: 4_000_000 }, 'A (100K $)'],
    ['a converted price is left alone', {}, { PriceForSale: 100_000, ConvertedCurrencyId: 2 }, 'A (100K $)'],
    [
      'years are no money',
      { value: 'Amortization', key: 'Amortization', unit: ' years' },
      { Amortization: 20 },
      'A (20 years)',
    ],
    [
      'an index is no money',
      { value: 'IndexSale', key: 'Index', unit: ' Points' },
      { IndexSale: 240 },
      'A (240 Points)',
    ],
    [
      'a fraction is a percentage',
      { value: 'PriceChangeSale', key: 'PriceChange', unit: '%', extraValue: 100 },
      { PriceChangeSale: -0.0312 },
      'A (-3.12 %)',
    ],
    [
      'next to no fall is none',
      { value: 'PriceChangeSale', key: 'PriceChange', unit: '%', extraValue: 100 },
      { PriceChangeSale: -0.00002 },
      'A (0.00 %)',
    ],
    [
      'no change is one',
      { value: 'PriceChangeSale', key: 'PriceChange', unit: '%', extraValue: 100 },
      { PriceChangeSale: 0 },
      'A (0.00 %)',
    ],
  ])('%s', (_, metric, row, label) => {
    expect(trend({ ...price, ...metric }, row).labels[0]).toBe(label);
  });

  test('the colours and the legend span the regions that are drawn', () => {
    const rows = [400_000, 480_000, 800_000, 1_200_000].map((PriceForSale) => ({ PriceForSale }));
    expect(trend(price, ...rows)).toMatchObject({
      colors: [lowest, heatMapColorList[2], highest],
      rangeValue: { header: 'Price', type: 'Housing', symbol: '$', min: '10.000', max: '20.000' },
    });
    expect(trend(price, { CountyId: 99, PriceForSale: 1 }).rangeValue).toBeUndefined();
  });

  test.each([null, undefined, 0])('a price of %s is unknown: its region stays plain', (PriceForSale) => {
    const rows = [{ PriceForSale }, { PriceForSale: 400_000 }, { PriceForSale: 800_000 }];
    expect(trend(price, ...rows)).toMatchObject({
      labels: ['A', 'B (10K $)', 'C (20K $)'],
      colors: ['transparent', lowest, highest],
      rangeValue: { min: '10.000', max: '20.000' },
    });
  });
});

test('categories take their colours in order of first appearance, and have no legend', () => {
  const winners = [3, 1, 2].map((CountyId) => ({ CountyId, Option: CountyId === 1 ? 'Y' : 'X' }));
  expect(paint(electionColouring({ SubRegions: winners }))).toEqual({
    labels: ['A (Y)', 'B (X)', 'C (X)'],
    colors: ['#FF055090', '#79889790', '#79889790'],
    rangeValue: undefined,
  });

  const Filter = { parameter: 'MaritalDensity', head: '', unit: '', textRange: true };
  const SubRegionals = [{ CountyId: 1, MaritalDensity: 'İmar Duyurusu' }];
  expect(paint(demographyColouring({ SubRegionals, Filter }, notation))).toMatchObject({
    labels: ['A (Zoning Ann.)', 'B', 'C'],
    rangeValue: undefined,
  });
});

test.each<[string, string[], string[], string[]]>([
  ['however they are ordered', ['Y', 'Z', 'X'], ['X', 'Y', 'X'], ['#0087E190', '#79889790', '#0087E190']],
  [
    'however they are written',
    ['-', '-', 'İYİ Parti'],
    ['İyi PARTİ ', '', 'New'],
    ['#0087E190', 'transparent', '#009C0090'],
  ],
  ['as a group', ['A+ Grubu', 'A Grubu', 'B Grubu'], ['B', 'A+', 'A Grubu'], ['#0087E190', '#79889790', '#FF055090']],
])('winners have the colours of the chart, %s', (_, parties, options, colors) => {
  const SubRegions = options.map((Option, i) => ({ CountyId: i + 1, Option }));
  expect(paint(electionColouring({ SubRegions, parties })).colors).toEqual(colors);
});

test.each<[string, number | undefined, object, string[]]>([
  ['an average has its decimals', 1, { HouseHold: 2.6 }, ['A (2,6)', 'B (3,4)']],
  ['a count is whole, and can be 0', undefined, { PopulationTotal: 0 }, ['A (0)', 'B (12.501)']],
  ['a household of 0 is unknown', 1, { HouseHold: 0 }, ['A', 'B (3,4)']],
])('%s', (_, decimals, first, labels) => {
  const [parameter = ''] = Object.keys(first);
  const SubRegionals = [
    { CountyId: 1, ...first },
    { CountyId: 2, HouseHold: 3.4, PopulationTotal: 12_500.6 },
  ];
  const colouring = demographyColouring(
    { SubRegionals, Filter: { parameter, head: '', unit: '', decimals } },
    inTurkish,
  );
  expect(paint(colouring).labels.slice(0, 2)).toEqual(labels);
});

test("a place's own figure is a legend of one value", () => {
  const Filter = { parameter: 'PopulationTotal', head: 'Population', unit: 'Ppl.' };
  const legendOf = (PopulationTotal: number) => demographyValue({ Demography: { PopulationTotal }, Filter }, notation);
  expect(legendOf(23_500)).toMatchObject({ min: '23,500', max: '23,500' });
  expect(legendOf(0)).toBeUndefined();
});

test('the legend fits its map, and hides bounds that say nothing', () => {
  const positions = (width: number) => legendLayout(width).boxColors.map((color) => heatMapColorList.indexOf(color));
  expect(positions(249)).toEqual([0, 3, 5, 8, 10]);
  expect(positions(400)).toEqual([0, 2, 3, 5, 7, 8, 10]);
  expect(positions(650)).toHaveLength(11);

  const shows = (min: string, max: string) => isWorthShowing({ header: '', symbol: '', min, max });
  expect([shows('0', '0.00'), shows('0,00', '0,00'), shows('-', '3')]).toEqual([false, false, false]);
  expect([shows('0', '1.234'), shows('-0,42', '0,85')]).toEqual([true, true]);
});
