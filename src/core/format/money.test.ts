import { Currencies, type RateEntry } from '../reference';
import { convertCurrency, convertToInternationalCurrencySystem, formatPrice } from './money';
import { conversionRates, type MonthlyPrices } from './trendConversion';

const { Try, Usd, Eur, Gbp } = Currencies;
const rates = { [Try]: 1, [Usd]: 30, [Eur]: 33 };

test.each([
  ['lira shown in dollars keeps Turkish grouping', Usd, Try, 3_000_000, '100.000'],
  ['dollars shown in lira keep American grouping', Try, Usd, 1000, '30,000'],
  ['a currency without a rate stays unconverted', Try, Gbp, 12_345.6, '12.346'],
  ['a small amount keeps its decimals', Eur, Try, 245, '7,42'],
  ['no amount', Try, Usd, null, '0'],
])('price: %s', (_, display, source, amount, text) => {
  expect(formatPrice(display, source, amount, rates)).toBe(text);
});

test('the short form', () => {
  const short = [5.678, 999, 1000, -2500, 1_234_567, 7e9].map((amount) =>
    convertToInternationalCurrencySystem(amount, 'en-US'),
  );
  expect(short).toEqual(['5.68', '999', '1K', '2.5K', '1.23M', '7B']);
  expect(formatPrice(Usd, Try, 45_000_000, rates, true)).toBe('1,5M');
});

test('an amount is rounded only when it is converted', () => {
  expect(convertCurrency(100, Usd, Eur, rates)).toBe(91);
  expect(convertCurrency(100.4, Usd, Eur, null)).toBe(100.4);
  expect(convertCurrency(100.4, Usd, Usd, rates)).toBe(100.4);
});

describe('a lira trend shown in dollars', () => {
  const history: RateEntry[] = [
    { rateDate: '2023-03-01T00:00:00', usd: 20 },
    { rateDate: '2024-03-01T00:00:00', usd: 30 },
    { rateDate: '2024-04-01T00:00:00', usd: 40 },
  ];
  const row = (PropertyYear: number, PropertyMonth: number): MonthlyPrices => ({
    PropertyYear,
    PropertyMonth,
    CurrencyId: Try,
    UnitPriceForSale: 1200,
    AnnualPriceChangeSale: 0.8,
    PriceChangeSale: 0.5,
  });
  const inDollars = (rows: MonthlyPrices[], entries = history) =>
    conversionRates({ Trend: rows, Static: rows }, 2024, { value: Usd }, entries);

  test.each([
    ["its own month's rate", 2023, 3, 60],
    ['the latest rate while its month has none yet', 2024, 5, 30],
    ['no rate when a past month has none', 2023, 4, 1200],
    ['no rate before the history begins', 2022, 3, 1200],
  ])('a row takes %s', (_, year, month, price) => {
    expect(inDollars([row(year, month)]).Trend[0]?.UnitPriceForSale).toBe(price);
  });

  test('fractions, missing figures and zeros stay what they are', () => {
    const figures = { UnitPriceForRent: 249, PriceForSale: null, IndexSale: 0 };
    expect(inDollars([{ ...row(2023, 3), ...figures }]).Trend[0]).toMatchObject({
      ...figures,
      UnitPriceForRent: 12.45,
    });
  });

  test('a rate missing from the latest entry leaves the row unconverted', () => {
    const entries = [...history, { rateDate: '2024-05-01T00:00:00', usd: null }];
    expect(inDollars([row(2024, 6)], entries).Trend[0]).toMatchObject({ CurrencyId: Try, UnitPriceForSale: 1200 });
    expect(inDollars([row(2024, 6)], entries).Trend[0]).not.toHaveProperty('ConvertedCurrencyId');
  });

  test("changes lose the lira's fall, in both lists, and are missing without the rates of both ends", () => {
    const { Trend, Static } = inDollars([row(2024, 3), row(2024, 4), row(2022, 1)]);
    expect(Static).toEqual(Trend);
    const [march, april, early] = Trend;
    expect(march?.AnnualPriceChangeSale).toBeCloseTo(0.2);
    expect(april?.PriceChangeSale).toBeCloseTo(0.125);
    expect([april?.AnnualPriceChangeSale, early?.AnnualPriceChangeSale]).toEqual([undefined, undefined]);
  });

  test('in lira it needs no rates', () => {
    const rows = [row(2022, 1)];
    expect(conversionRates({ Trend: rows }, 2024, { value: Try }, history).Trend[0]).toMatchObject(row(2022, 1));
  });

  test('the answer is left as it came', () => {
    const rows = [row(2024, 3)];
    inDollars(rows);
    expect(rows).toEqual([row(2024, 3)]);
  });
});
