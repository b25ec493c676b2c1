/*
 * Checks the figures and texts behind the trend chart against small hand-made histories, without
 * rendering anything. The monthly rows pass through trendSeries, which cuts them to the period and
 * finds today's index, and its result then feeds changeAt and valueText. The exchange-rate tests
 * do the same with a lookup built by getDatedCurrency. The date is passed in as a fixed day, so
 * the results do not depend on the clock.
 */
import { languageList } from '@/core/options';
import type { TrendMetric, TrendMonthRow } from '@/core/records/trend';
import { Currencies } from '@/core/reference';
import { files, Languages } from '@/locales';
import type { Notation } from '../notation';
import { getLabelOptions } from '../trendMetrics';
import { getTrendIndex, monthOfDate, withEveryMonth } from '../trendMonths';
import { RealEstate } from '../trendOptions';
import { getDatedCurrency, initialPair, rangeLabel, rateChange, todayText } from './currencyComparison';
import { changeAt, monthTitle, trendSeries, valueText } from './trendSeries';

const { Try, Eur } = Currencies;
const t = files[Languages.En];
/**
 * Rates are null because the prices tested here are written in the currency of their row, which
 * needs no conversion at today's rates.
 */
const notation: Notation = { t, language: Languages.En, currency: Eur, rates: null };
const metrics = getLabelOptions(RealEstate.Housing, t, '€', 'sale');
const [unitPrice] = metrics;

/**
 * Months of a Date count from 0, so this is 31 January 2025 and the last full month is December
 * 2024.
 */
const today = new Date(2025, 0, 31);
/**
 * A lira price that was converted to euros. The converted currency takes precedence over the
 * original one when the row is written.
 */
const row = (PropertyYear: number, PropertyMonth: number, UnitPriceForSale: number | null): TrendMonthRow => ({
  PropertyYear,
  PropertyMonth,
  UnitPriceForSale,
  CurrencyId: Try,
  ConvertedCurrencyId: Eur,
});
/**
 * October 2024 is missing, so a position in this list is not a distance in months.
 */
const rows = [row(2024, 8, 10), row(2024, 9, 50), row(2024, 11, 80), row(2024, 12, 100), row(2025, 1, 150)];
const threeMonths = { label: '3M', months: 3 } as const;

test('today is the last full month, also in January and on a 31st', () => {
  expect(getTrendIndex(rows, today)).toBe(3);
  // Stepping back one month from 31 October by changing only the month would give 31 September,
  // which Date rolls over to 1 October. The expected index 1 is September.
  expect(getTrendIndex(rows, new Date(2024, 9, 31))).toBe(1);
  // The last full month is October, which has no row, hence -1.
  expect(getTrendIndex(rows, new Date(2024, 10, 1))).toBe(-1);
});

test('a change runs forward in time: to today, and from today into the forecast', () => {
  const series = trendSeries(rows, threeMonths, unitPrice, today);
  // Three months back from December is September, so August's 10 drops out and December moves from
  // index 3 to 2.
  expect(series).toMatchObject({ values: [50, 80, 100, 150], todayIndex: 2 });
  // November to today is 80 to 100, or 25 %. Today itself is measured from the start of the
  // period, 50 to 100, and January from today, 100 to 150.
  expect([1, 2, 3].map((index) => changeAt(series, index))).toEqual([25, 100, 50]);
});

test('a month without a rate is a gap in the line, a dash in the read-out, and no part of a change', () => {
  // Without a converted currency the row counts as lira, and its 4000 cannot share a line with
  // euro prices.
  const inLira = { ...row(2024, 11, 4000), ConvertedCurrencyId: undefined };
  const series = trendSeries([inLira, row(2024, 12, 100)], threeMonths, unitPrice, today);
  expect(series.values).toEqual([undefined, 100]);
  expect([0, 1].map((index) => valueText(series, index, unitPrice, notation))).toEqual(['—', '100 €/m²']);
  // Index 1 is today, whose change starts at the gap at index 0, so both results are 0.
  expect([0, 1].map((index) => changeAt(series, index))).toEqual([0, 0]);
});

test('a month that is skipped, has no figure or has no date is a gap, and a real 0 stays', () => {
  const Trend = [row(2024, 9, 0), row(2024, 10, null), row(2024, 0, 70), row(2025, 1, 150)];
  const series = trendSeries(withEveryMonth({ Trend }).Trend ?? [], threeMonths, unitPrice, today);
  // The five values run from September to January. October has a null figure, November and
  // December are filled in, and the 70 of month 0 appears nowhere.
  expect(series).toMatchObject({ values: [0, undefined, undefined, undefined, 150], todayIndex: 3 });
  expect(monthTitle(t, series.rows[3])).toBe('December 2024');
});

test('months that come out of order or twice are put right, and one without a year is left out', () => {
  const Trend = [row(2025, 1, 150), row(2024, 11, 80), row(2024, 12, 100), row(2024, 11, 7), row(1, 1, 9)];
  // The first of the two November rows wins, so 80 stays and 7 is dropped.
  expect(withEveryMonth({ Trend }).Trend).toEqual([Trend[1], Trend[2], Trend[0]]);
});

test('each metric is written in its own way', () => {
  const month = {
    ...row(2024, 12, 0),
    DisplayName: 'Aralık 2024',
    IndexSale: 212.46,
    PriceForSale: 250_000,
    Yield: 5,
    Amortization: 18.2512,
    UnitPriceSaleAnnualChange: -0.034,
    PriceChangeSale: -0.0002,
  };
  const textIn = (metric: TrendMetric) =>
    valueText(trendSeries([month], threeMonths, metric, today), 0, metric, notation);
  // The texts follow the order of the metrics. The change of -0.0002 is -0.02 %, which must round
  // to 0.0% without a minus sign, and the closing dash is a metric for which the month has no
  // figure.
  expect(metrics.map(textIn).join('; ')).toBe('0 €/m²; 212.5 Points; 250,000 €; 5.0%; 18.25 year(s); -3.4%; 0.0%; —');
  expect(monthTitle(t, month)).toBe('December 2024');
  expect(getLabelOptions(RealEstate.Field, t, '€', 'rent').map(({ value }) => value)).not.toContain('Yield');
});

describe('exchange rates', () => {
  const ratesOf = getDatedCurrency([
    { rateDate: '2024-03-01T00:00:00', usd: 20, eur: 20 },
    { rateDate: '2024-11-01T00:00:00', usd: 40.0004, eur: 44 },
    { rateDate: '2024-12-01T00:00:00', usd: 32, eur: 36 },
    { rateDate: '2025-01-01T00:00:00', usd: 40, eur: 44 },
  ]);
  // Months are numbered as year times 12 plus a month index from 0, so adding or subtracting
  // crosses a year's end without special care.
  const january = monthOfDate(today);
  const [euroDollar, liraDollar] = [initialPair(Eur), initialPair(Try)];

  // The first row goes from 32 to 40 lira, or 25 %. January less 40 is September 2021, which gets
  // the first entry, so EUR/USD goes from 20/20 to 44/40, or 10 %. The last row falls by about
  // 0.001 % and must not show as -0.00.
  test.each([
    ['a month back', liraDollar, january - 1, '25.00'],
    ['before the history', euroDollar, january - 40, '10.00'],
    ['in the forecast, which has the last rate', liraDollar, january + 6, '0.00'],
    ['with next to no fall', liraDollar, january - 2, '0.00'],
  ])('%s', (_, pair, month, change) => {
    expect(rateChange(ratesOf, pair, month, january)).toBe(change);
  });

  test('missing rates give no figure', () => {
    expect(rateChange(getDatedCurrency([]), liraDollar, january - 1, january)).toBeUndefined();
    // No entry and a dollar rate of 0 both give a dash, while January gives 44 / 40.
    expect(
      [null, { rateDate: '', usd: 0, eur: 44 }, ratesOf(january) ?? null].map((now) =>
        todayText(now, euroDollar, notation),
      ),
    ).toEqual(['-', '-', '1.10']);
  });

  test('a range names the chosen month first', () => {
    const turkish = languageList.find(({ code }) => code === 'tr') ?? languageList[0];
    // Unlike rateChange, which sorts its two months, the label keeps them in the order given.
    expect(rangeLabel(turkish, january + 1, january)).toBe('Şub 25 - Oca 25');
  });
});
