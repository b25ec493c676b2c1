/*
 * Builds the columns and bucket rows of the ranked tables from the user's selection. `sideOf`
 * turns the status into a suffix, which is joined to a field name to pick the sale or rent figure,
 * and into the matching headings. Each column pairs a reader with a writer through `figureColumn`,
 * so a reader that yields 0 produces a dash. The first figure column also decides the ranking in
 * `rankedRows`, so column order affects row order.
 */
import { decimalToFloat, decimalToInteger, formatPiece, type PriceText } from '@/core/format';
import type { TrendBucketRow, TrendRecord, TrendRegionRow } from '@/core/records/trend';
import { squareMeters } from '@/core/reference';
import { lookupText } from '@/locales';
import { datedPrice, figureText, type Notation, todaysPrice } from '../notation';
import type { TrendSelection } from '../trendFilter';
import { RealEstate, sideOf } from '../trendOptions';
import { type Column, figureColumn } from './columns';

const PER_AREA = `/${squareMeters}`;

const withUnit = (notation: Notation, unit: string) => (value: number) => `${figureText(notation, value)} ${unit}`;
/**
 * Groups the digits by language, so 1234 becomes "1,234 units" in English.
 */
const counted =
  ({ language }: Notation, unit: string) =>
  (value: number) =>
    `${formatPiece(value, language)} ${unit}`;
/**
 * `per` follows the sign without a space, as in "600 €/m²". It is empty for a whole price, as in
 * "72,000 €".
 */
const priceText = ({ figure, symbol }: PriceText, per: string) => `${figure} ${symbol}${per}`;

export function priceChangeTableHeaders(
  { realEstate, status }: TrendSelection,
  notation: Notation,
): Column<TrendRegionRow>[] {
  const { locale } = notation.t;
  const { side, ...titles } = sideOf(status.value, notation.t);
  // Fixes the row type once, so that the field names built in the callbacks below are checked
  // against it.
  const column = figureColumn<TrendRegionRow>;
  const priceColumn = (label: string, field: 'UnitPrice' | 'Price', per: string) =>
    column(
      label,
      (row) => row[`${field}For${side}`],
      (amount, row) => priceText(datedPrice(notation, row, amount), per),
    );

  // The ratio becomes a percentage with two decimals before it is tested for 0. So 0.1235 is
  // written as "12.35 %", while 0.00004 rounds to 0 and counts as missing.
  const annualChange = column(
    locale.value_change2,
    (row) => Number(decimalToFloat(row[`AnnualPriceChange${side}`], 2)),
    (percent) => `${figureText(notation, percent, 2)} %`,
  );
  const unitPrice = priceColumn(titles.averageUnitPrice, 'UnitPrice', PER_AREA);
  const price = priceColumn(titles.averagePrice, 'Price', '');
  // Only a plot stops at three columns. A field goes on to all six, although both are land.
  if (realEstate.value === RealEstate.Plot) return [annualChange, unitPrice, price];

  return [
    annualChange,
    column(
      locale.value_yield,
      (row) => row.Yield,
      (percent) => `${figureText(notation, percent, 2)}%`,
    ),
    unitPrice,
    column(locale.value_annual_average_21, (row) => row[`ComparableAreaFor${side}`], withUnit(notation, squareMeters)),
    price,
    column(locale.value_filter_analysis_5, (row) => row.Amortization, withUnit(notation, locale.yıl)),
  ];
}

export function stockTableHeaders({ status }: TrendSelection, notation: Notation): Column<TrendRegionRow>[] {
  const { locale } = notation.t;
  const { side } = sideOf(status.value, notation.t);
  const column = figureColumn<TrendRegionRow>;

  // The listing count comes first and so ranks the regions. The stock change is rounded to a whole
  // percentage first: 0.08 gives "8 %", and -0.004 gives a dash.
  return [
    column(locale.value_stockmenu, (row) => row[`CountFor${side}`], counted(notation, locale.Adet)),
    column(locale.value_stock, (row) => row[`ListingPeriodFor${side}`], counted(notation, locale.day)),
    column(locale.value_annual_average_21, (row) => row[`ComparableAreaFor${side}`], withUnit(notation, squareMeters)),
    column(locale.value_change223, (row) => row[`AverageAgeFor${side}`], withUnit(notation, locale.yıl)),
    column(locale.value_stock_change, (row) => decimalToInteger(row[`StockChange${side}`]), withUnit(notation, '%')),
  ];
}

export function breakdownsTableHeaders(
  { realEstate, status }: TrendSelection,
  notation: Notation,
): Column<TrendBucketRow>[] {
  const { t } = notation;
  const { locale } = t;
  const { side, ...titles } = sideOf(status.value, t);
  const column = figureColumn<TrendBucketRow>;
  // The reader returns the amount in the row's own currency and the writer converts it. At 50 lira
  // to the euro, 5000 is written as "100 €/m²".
  const priceColumn = (label: string, field: `${'Min' | 'Max' | ''}UnitPrice` | 'Price', per = PER_AREA) =>
    column(
      label,
      // A price that rounds to 0 in the display currency counts as missing.
      (row) => (todaysPrice(notation, row, row[`${field}For${side}`]).figure === '0' ? 0 : row[`${field}For${side}`]),
      (amount, row) => priceText(todaysPrice(notation, row, amount), per),
    );
  const amortization = column(locale.value_depreciation, (row) => row.Amortization, withUnit(notation, locale.yıl));

  // The share of listings ranks the buckets. A share of 0.004 rounds to 0, so its bucket goes
  // last.
  return [
    { label: locale.value_distribution_broke, type: 'string', cellOf: (row) => lookupText(t, row.ListingType ?? '-') },
    column(locale.value_change2211, (row) => decimalToInteger(row[`CountFor${side}Ratio`]), withUnit(notation, '%')),
    column(
      locale.value_distribution_byArea2,
      (row) => row[`ComparableAreaFor${side}`],
      withUnit(notation, squareMeters),
    ),
    priceColumn(titles.minimumUnitPrice, 'MinUnitPrice'),
    priceColumn(titles.maximumUnitPrice, 'MaxUnitPrice'),
    priceColumn(titles.unitPrice, 'UnitPrice'),
    priceColumn(titles.price, 'Price', ''),
    ...(realEstate.value === RealEstate.Plot ? [] : [amortization]),
    column(locale.value_stock, (row) => row[`ListingPeriodFor${side}`], withUnit(notation, locale.day)),
    column(locale.value_stockmenu, (row) => row[`CountFor${side}`], counted(notation, locale.Adet)),
  ];
}

/**
 * Compared with `ListingType` as the answer spells it, before `lookupText` translates it for the
 * table.
 */
const UNSHOWN_BUCKETS = ['6+2', '5+2', '4+2', '3+2', '2+2', '1+2', '308 m²'];

/** The rows of the chosen breakdown, such as one for each room type or age. Rows without a unit price are left out. */
export function breakdownRows(
  trend: TrendRecord,
  { dimension, status }: TrendSelection,
  { t }: Notation,
): TrendBucketRow[] {
  const { side } = sideOf(status.value, t);
  // Either the minimum or the maximum is enough to keep a bucket. An absent breakdown gives no
  // rows.
  return (trend[dimension] ?? []).filter(
    (row) =>
      !UNSHOWN_BUCKETS.includes(row.ListingType ?? '') &&
      (row[`MinUnitPriceFor${side}`] || row[`MaxUnitPriceFor${side}`]),
  );
}
