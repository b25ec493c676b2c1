/*
 * Lists the years and kinds of sale on the chart, and reads their counts from the flat demography
 * record.
 */
import type { DemographyFigures, SaleKind } from '@/core/records/demography';
import type { ColorName } from '@/core/theme/palette';
import type { TextKey } from '@/locales';

/**
 * The order sets the chart's points: index 0 is 2014 and index 9 is 2023.
 */
export const SALES_YEARS = [2014, 2015, 2016, 2017, 2018, 2019, 2020, 2021, 2022, 2023];

export interface SalesSeries {
  kind: SaleKind;
  legend: TextKey;
  color: ColorName;
}

export const salesSeries: readonly SalesSeries[] = [
  { kind: 'ATMorgaged', legend: 'transaction_main_mortgage', color: 'red' },
  { kind: 'AT', legend: 'transaction_main_cash', color: 'orange' },
  { kind: 'BBMortgaged', legend: 'transaction_independent_mortgage', color: 'tavorinBlue' },
  { kind: 'BB', legend: 'transaction_independent_cash', color: 'green100' },
];

/**
 * Builds the field name from kind and year, such as Total_BB_Sale_2014. A missing count keeps its
 * place, so indexes still match the years.
 */
export function salesByYear(figures: DemographyFigures, { kind }: SalesSeries) {
  return SALES_YEARS.map((year) => figures[`Total_${kind}_Sale_${year}`]);
}
