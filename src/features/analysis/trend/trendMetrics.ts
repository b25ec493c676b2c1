/*
 * Lists the metrics for a trend, pairing each key with the answer field, texts and unit that fit
 * the status. Sale and rent give the same keys in the same order and differ in fields and labels,
 * so a key stays valid when the status changes.
 */
import type { TrendMetric } from '@/core/records/trend';
import { squareMeters } from '@/core/reference';
import type { LanguageFile } from '@/locales';
import { isLand, type RealEstate, type TrendStatus } from './trendOptions';

type Key = TrendMetric['key'];
type Field = TrendMetric['value'];

/**
 * `head` falls back to `label`, also when `change` passes on `undefined`.
 */
function metric(key: Key, value: Field, label: string, unit: string, head = label): TrendMetric {
  return { key, value, label, unit, head };
}

/**
 * Adds an `extraValue` of 100, which the yield lacks although its unit is also a percent sign.
 */
function change(key: Key, value: Field, label: string, head?: string): TrendMetric {
  return { ...metric(key, value, label, '%', head), extraValue: 100 };
}

/** The metrics that a trend can be shown by, the unit price first. */
export function getLabelOptions(
  kind: RealEstate,
  { locale }: LanguageFile,
  symbol: string,
  status: TrendStatus,
): [TrendMetric, ...TrendMetric[]] {
  const points = ` ${locale.points}`;
  // Land has no yield or amortization, so it gets six metrics and other kinds get eight.
  const returns = isLand(kind)
    ? []
    : [
        metric('Yield', 'Yield', locale.value_yield2, '%', locale.value_filter_yield),
        metric(
          'Amortization',
          'Amortization',
          locale.value_filter_analysis_51,
          ` ${locale.yıl}`,
          locale.value_filter_amortization,
        ),
      ];

  // Land reads the sale fields even if the status is rent.
  if (status === 'sale' || isLand(kind)) {
    return [
      metric('UnitPrice', 'UnitPriceForSale', locale.price_per_area, `${symbol}/${squareMeters}`),
      metric('Index', 'IndexSale', locale.value_filter_analysis_00, points),
      metric('Price', 'PriceForSale', locale.value_filter_analysis_3, symbol),
      ...returns,
      change(
        'AnnualChange',
        'UnitPriceSaleAnnualChange',
        locale.value_filter_analysis_8,
        locale.value_filter_annualchanges,
      ),
      change('PriceChange', 'PriceChangeSale', locale.value_filter_analysis_6, locale.value_filter_file),
      change('StockChange', 'StockChangeSale', locale.value_filter_analysis_7, locale.value_filter_file_stock),
    ];
  }

  return [
    metric('UnitPrice', 'UnitPriceForRent', locale.rent_per_area, `${symbol} ${squareMeters}`),
    metric('Index', 'IndexRent', locale.value_filter_analysis_01, points),
    metric('Price', 'PriceForRent', locale.value_filter_analysis_4, symbol),
    ...returns,
    change('AnnualChange', 'UnitPriceRentAnnualChange', locale.value_filter_analysis_8),
    change('PriceChange', 'PriceChangeRent', locale.value_filter_analysis_6),
    change('StockChange', 'StockChangeRent', locale.value_filter_analysis_7),
  ];
}
