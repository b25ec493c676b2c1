import type { GeographyIdKey } from '../reference';

/** Any figure may be missing, because the service leaves out those for which it has too few listings. */
type Figures<Field extends string> = Partial<Record<Field, number | null>>;

/** The fields that a trend's chart and the map's colours can show. Changes are fractions: 0.05 is 5 %. */
export type TrendMetricField =
  | 'UnitPriceForSale'
  | 'UnitPriceForRent'
  | 'PriceForSale'
  | 'PriceForRent'
  | 'IndexSale'
  | 'IndexRent'
  /** In per cent. */
  | 'Yield'
  /** In years. */
  | 'Amortization'
  | 'UnitPriceSaleAnnualChange'
  | 'UnitPriceRentAnnualChange'
  | 'PriceChangeSale'
  | 'PriceChangeRent'
  | 'StockChangeSale'
  | 'StockChangeRent';

/** The figures about the listings of a region or of a `TrendDimension` bucket. Areas are in m², periods in days. */
type ListingField =
  `${'UnitPrice' | 'MinUnitPrice' | 'MaxUnitPrice' | 'Price' | 'ComparableArea' | 'ListingPeriod' | 'Count'}For${'Sale' | 'Rent'}`;

export type TrendRegionField =
  TrendMetricField | ListingField | `${'AverageAgeFor' | 'StockRatio' | 'AnnualPriceChange'}${'Sale' | 'Rent'}`;

export type TrendBucketField = ListingField | 'Amortization' | 'CountForSaleRatio' | 'CountForRentRatio';

export type RegionNameKey = 'CountryName' | 'CityName' | 'CountyName' | 'DistrictName';

/** The ids and names of a region and of the regions that contain it. */
export type RegionNames = Figures<GeographyIdKey> & Partial<Record<RegionNameKey, string | null>>;

/** A monthly row that comes without its month is dropped when the answer is read. */
interface Dated {
  PropertyYear: number;
  /** From 1 to 12. */
  PropertyMonth: number;
  /** The currency that the service sent the prices in. */
  CurrencyId?: number | null;
  /** The currency of the prices after `conversionRates` has converted them. */
  ConvertedCurrencyId?: number;
}

export interface TrendMonthRow extends Dated, Figures<TrendMetricField> {
  /** The month's Turkish name, a blank and the year. */
  DisplayName?: string | null;
}

export interface TrendRegionRow extends Dated, RegionNames, Figures<TrendRegionField> {}

export interface TrendBucketRow extends Figures<TrendBucketField> {
  /** The bucket's name, which may be a text key of the language files. */
  ListingType?: string | null;
  CurrencyId?: number | null;
}

/** The lists that split a place's listings into buckets. "FloorSergment" is the service's spelling. */
export type TrendDimension = 'HouseType' | 'Heating' | 'FloorSergment' | 'Age' | 'AreaSegment';

/** One way of showing a trend. */
export interface TrendMetric {
  label: string;
  value: TrendMetricField;
  /** The unit, as a chart appends it to a value: "%", or " year(s)" with its leading blank. */
  unit: string;
  /** The heading of the map's legend. */
  head: string;
  /** The metric's name, which is the same for sale and rent. */
  key: 'UnitPrice' | 'Index' | 'Price' | 'Yield' | 'Amortization' | 'AnnualChange' | 'PriceChange' | 'StockChange';
  /** What a value is multiplied by to be shown. */
  extraValue?: number;
}

/** The answer of `trend.dynamicTrend`. The analysis tab converts `Trend` and `Static` to the display currency. */
export interface TrendRecord extends Partial<Record<TrendDimension, TrendBucketRow[] | null>> {
  /** The first row holds the figures of the place itself. */
  General?: TrendRegionRow[] | null;
  /** `withEveryMonth` sorts the months, oldest first. Those after the last full month are a forecast. */
  Trend?: TrendMonthRow[] | null;
  /** One row for each child region. */
  Static?: TrendRegionRow[] | null;
  // The app adds the fields below, and only to the trend in the data context.
  /** What the figures are about, such as "Residential For Sale". */
  Type?: string;
  /** The metric that colours the map. */
  Filters?: TrendMetric;
}

/** The scores of a place as an investment, each from 0 to 100. */
export type InvestmentScoreField =
  'TotalInvestmentScore' | 'BuyAndSaleMidTerm_Total' | 'BuyAndRent_Total' | 'BuyLongTerm_Total';

/** A row of the decrypted answer of `investment.trend`: the place itself, or one of its child regions. */
export interface InvestmentScoreRecord extends RegionNames, Figures<InvestmentScoreField> {
  Level?: number | null;
}
