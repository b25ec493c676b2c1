import type { GeographyIdKey } from '../reference';

/** One metric that a trend can be shown by. */
export interface TrendMetric {
  label: string;
  /** The row field that carries it. */
  value: string;
  /** Written after a value. */
  unit: string;
  /** The title of the map's legend. */
  head: string;
  key: 'UnitPrice' | 'Index' | 'Price' | 'Yield' | 'Amortization' | 'AnnualChange' | 'PriceChange' | 'StockChange';
  /** 100 for changes that are held as fractions. */
  extraValue?: number;
}

/** The figures of one region. */
export interface TrendRegionRow extends Partial<Record<GeographyIdKey, number | null>> {
  /** The currency that the service sent the prices in. */
  CurrencyId?: number | null;
  /** The currency that they are in now, once `conversionRates` has converted them. */
  ConvertedCurrencyId?: number;
}

/** The answer of `trend.dynamicTrend`, converted to the display currency. */
export interface TrendRecord {
  /** The first row holds the figures of the place itself. */
  General?: readonly TrendRegionRow[];
  Trend?: readonly object[];
  /** One row for each child region of the place. */
  Static?: readonly TrendRegionRow[];
  /** In the data context only: the query in words, and the metric that the map colours by. */
  Type?: string;
  Filters?: TrendMetric;
}
