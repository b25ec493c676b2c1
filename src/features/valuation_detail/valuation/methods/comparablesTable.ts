/*
 * Builds the headers and rows of the table of comparables from one list of column definitions.
 * Each definition holds a title key and a function that turns a comparable into a cell, so headers
 * and cells stay in step. The housing columns are filtered out once, before both are made. Empty
 * and zero values end as a dash, whatever the column.
 */
import type { TableCell, TableHeader, TableRow } from '@/components';
import type { MethodComparable } from '@/core/records/valuation';
import { squareMeters } from '@/core/reference';
import { type LanguageFile, lookupText, type TextKey } from '@/locales';

interface Column extends Pick<TableHeader, 'type'> {
  title: TextKey;
  cell: (comparable: MethodComparable) => TableCell;
  /**
   * Without this flag a column appears for every kind of property.
   */
  isForHousing?: boolean;
}

/**
 * The test is for truthiness, so 0 and an empty string become a dash as well as null.
 */
const text = (value: string | number | null | undefined) => (value ? String(value) : '-');

/**
 * Keeps the raw number beside its text: 900 with a price writer gives the text "900 ₺" and the
 * value 900.
 */
const figure = (value: number | null | undefined, write: (value: number) => string = String): TableCell =>
  value ? { text: write(value), value } : '-';

/** `priceText` formats an amount in the valuation's currency. */
export function comparablesTable(
  comparables: readonly MethodComparable[],
  { t, isHousing, priceText }: { t: LanguageFile; isHousing: boolean; priceText: (amount: number) => string },
): { headers: TableHeader[]; rows: TableRow[] } {
  // A price of 900 for an area of 90 reads "10 ₺/m²". With an area of 0 the column passes 0 on, so
  // nothing is divided and a dash appears.
  const unitPriceText = (amount: number) => `${priceText(amount)}/${squareMeters}`;

  // biome-ignore format: a table
  const allColumns: Column[] = [
    { title: 'valuation_trend_market_tr17', cell: (row) => figure(row.Distance) },
    { title: 'valuation_trend_market_tr18', cell: (row) => figure(row.Time) },
    { title: 'valuation_trend_market_tr20', cell: (row) => text(row.DistrictName), type: 'string' },
    { title: 'valuation_trend_market_tr24', cell: (row) => figure(row.BrutArea) },
    { title: 'valuation_trend_market_tr26', cell: (row) => figure(row.Bahtroom ?? row.Bathroom), isForHousing: true },
    { title: 'valuation_trend_market_tr21', cell: (row) => figure(row.Age), isForHousing: true },
    { title: 'valuation_trend_market_tr22', cell: (row) => lookupText(t, text(row.FloorSegment)), type: 'string', isForHousing: true },
    { title: 'valuation_trend_market_tr27', cell: (row) => lookupText(t, text(row.PropertyType)), type: 'string' },
    { title: 'valuation_trend_market_tr28', cell: (row) => figure(row.AdjustedPrice, priceText) },
    { title: 'valuation_trend_market_tr29', cell: (row) => figure(row.BrutArea && row.AdjustedPrice && row.AdjustedPrice / row.BrutArea, unitPriceText) },
  ];
  const columns = allColumns.filter(({ isForHousing }) => isHousing || !isForHousing);

  // The row number starts at 1, which also matters to `figure`: it would show an index of 0 as a
  // dash.
  return {
    headers: [{ label: '#' }, ...columns.map(({ title, type }) => ({ label: t.locale[title], type }))],
    rows: comparables.map((row, index) => [figure(index + 1), ...columns.map(({ cell }) => cell(row))]),
  };
}
