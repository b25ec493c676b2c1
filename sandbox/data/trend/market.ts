/*
 * Works out a market's monthly prices, changes, yields and stock from formulas and seeded draws.
 * monthRow pairs a sale and a rent reading of one month; monthRows runs it over the history and
 * the forecast, and marketFigures takes last month's row and adds ranges, ages and counts. Time
 * travels through the code as `monthsAgo`, so a larger number is earlier and a negative one lies
 * in the forecast. The functions share no changing state: each asks traitsOf for a generator keyed
 * by its own subject, so within a function the order of the draws matters.
 */
import type { TrendMonthRow } from '../../../src/core/records/trend';
import { Level, type Place } from '../../geography';
import { HISTORY_MONTHS } from '../currencyRates';
import { currencyOf, type PriceCategory, pricePerSquareMetre } from '../prices';
import { seeded } from '../random';
import { monthStart } from '../time';

/** The listings that a trend is drawn from: those of one category in a place, or some part of them. */
export interface Market {
  place: Place;
  category: PriceCategory;
  /** Its prices, floor areas and number of listings against those of the whole category. */
  priceFactor: number;
  areaFactor: number;
  share: number;
}

const FORECAST_MONTHS = 12;
const MONTH_NAMES = 'Ocak Şubat Mart Nisan Mayıs Haziran Temmuz Ağustos Eylül Ekim Kasım Aralık'.split(' ');

/**
 * In square metres, before areaOf applies the market's factor and its own spread.
 */
const typicalAreas: Record<PriceCategory, number> = { housing: 120, commercial: 165, plot: 640, land: 7800 };
/**
 * Relative to housing, which is 1, so they are not meant to add up to 1.
 */
const categoryShares: Record<PriceCategory, number> = { housing: 1, commercial: 0.16, plot: 0.11, land: 0.07 };

/**
 * Homes for sale in one place of each level. stockOf scales them to the other categories and to
 * rent, and takes 0 for a level that is not listed.
 */
const typicalStocks: Record<number, number> = {
  [Level.Country]: 620_000,
  [Level.City]: 16_000,
  [Level.County]: 2200,
  [Level.District]: 190,
  [Level.Block]: 14,
  [Level.Parcel]: 3,
};

export const rounded = (value: number, decimals: number) => Number(value.toFixed(decimals));

/**
 * The factors and the share are not part of the seed, so two parts of one category in the same
 * place draw the same traits and differ only by their factors.
 */
const traitsOf = ({ place, category }: Market, subject: string) =>
  seeded('trend', subject, place.level, place.id, category);

function areaOf(market: Market, forRent: boolean): number {
  // Sale and rent use the same subject and so the same draw. Housing with a factor of 1 gets 102
  // to 144 m², and its rented area is 88% of that.
  const area = typicalAreas[market.category] * market.areaFactor * traitsOf(market, 'area').between(0.85, 1.2);
  return rounded(forRent ? area * 0.88 : area, 2);
}

function unitPriceOf({ place, category, priceFactor }: Market, monthsAgo: number, forRent: boolean): number {
  return pricePerSquareMetre(place, { category, monthsAgo, forRent }) * priceFactor;
}

/** Listings come and go with the seasons. */
function stockOf(market: Market, monthsAgo: number, forRent: boolean): number {
  const random = traitsOf(market, forRent ? 'rent stock' : 'sale stock');
  const usual = (typicalStocks[market.place.level] ?? 0) * categoryShares[market.category] * market.share;
  // The month is not in the seed, so size and phase stay the same from month to month and only the
  // sine moves. Its period is 1.9 × 2π, about 12 months. The size must be drawn before the phase.
  const size = random.between(0.4, 1.7) * (forRent ? 0.45 : 1);
  return usual * size * (1 + 0.14 * Math.sin(monthsAgo / 1.9 + random.between(0, 6)));
}

function pricesOf(market: Market, monthsAgo: number, forRent: boolean) {
  const unit = unitPriceOf(market, monthsAgo, forRent);
  // Divides unrounded prices, and priceFactor cancels out. A unit price of 150 against 120 a year
  // earlier gives 0.25, a fraction and not a percentage. The oldest rows reach up to 12 months
  // further back than HISTORY_MONTHS.
  const since = (earlier: number) => unit / unitPriceOf(market, earlier, forRent);
  return {
    unit: rounded(unit, 2),
    total: rounded(unit * areaOf(market, forRent), 3),
    index: rounded(100 * since(HISTORY_MONTHS), 1),
    annualChange: rounded(since(monthsAgo + 12) - 1, 4),
    monthlyChange: rounded(since(monthsAgo + 1) - 1, 4),
    stockChange: rounded(stockOf(market, monthsAgo, forRent) / stockOf(market, monthsAgo + 1, forRent) - 1, 4),
  };
}

function monthRow(market: Market, monthsAgo: number) {
  const month = monthStart(monthsAgo);
  const [sale, rent] = [pricesOf(market, monthsAgo, false), pricesOf(market, monthsAgo, true)];
  // Twelve monthly rents as a percentage of the price, both per square metre: 200 against 40,000
  // gives 6, and an amortization of 100 / 6 = 16.7 years.
  const rentalYield = (rent.unit * 1200) / sale.unit;

  return {
    PropertyYear: month.getUTCFullYear(),
    PropertyMonth: month.getUTCMonth() + 1,
    DisplayName: `${MONTH_NAMES[month.getUTCMonth()]} ${month.getUTCFullYear()}`,
    CurrencyId: currencyOf(market.place),
    UnitPriceForSale: sale.unit,
    UnitPriceForRent: rent.unit,
    PriceForSale: sale.total,
    PriceForRent: rent.total,
    IndexSale: sale.index,
    IndexRent: rent.index,
    Yield: rounded(rentalYield, 2),
    Amortization: rentalYield > 0 ? rounded(100 / rentalYield, 1) : 0,
    UnitPriceSaleAnnualChange: sale.annualChange,
    UnitPriceRentAnnualChange: rent.annualChange,
    PriceChangeSale: sale.monthlyChange,
    PriceChangeRent: rent.monthlyChange,
    StockChangeSale: sale.stockChange,
    StockChangeRent: rent.stockChange,
  };
}

/** Below a county a market is thin: this many months ago it has a row without figures, and no row at all. */
const HOLES = { withoutFigures: 18, withoutRow: 31 };
const THIN_LEVELS: number[] = [Level.District, Level.Block, Level.Parcel];

/** Six years up to this month, then the forecast. */
export function monthRows(market: Market): TrendMonthRow[] {
  const isThin = THIN_LEVELS.includes(market.place.level);
  // Runs from the oldest month down through 0, the current one, to -12.
  const months = Array.from({ length: HISTORY_MONTHS + 1 + FORECAST_MONTHS }, (_, month) => HISTORY_MONTHS - month);

  return months.flatMap((monthsAgo) => {
    // flatMap drops the empty array, so a thin market's list is one row shorter and a row's index
    // does not tell its month.
    if (isThin && monthsAgo === HOLES.withoutRow) return [];
    const { PropertyYear, PropertyMonth, DisplayName, CurrencyId, ...figures } = monthRow(market, monthsAgo);
    const isBlank = isThin && monthsAgo === HOLES.withoutFigures;
    // The keys stay, with null as their value; the date and the currency are kept out of the
    // blanking.
    const sent = isBlank ? Object.fromEntries(Object.keys(figures).map((name) => [name, null])) : figures;
    return { PropertyYear, PropertyMonth, DisplayName, CurrencyId, ...sent };
  });
}

/** The market as of the last full month. */
export function marketFigures(market: Market) {
  const month = monthRow(market, 1);
  // One generator serves all the draws below, in the order in which the properties are written. A
  // draw added in between changes those after it.
  const random = traitsOf(market, 'listings');
  const [low, high] = [random.between(0.55, 0.75), random.between(1.35, 1.7)];

  return {
    ...month,
    MinUnitPriceForSale: rounded(month.UnitPriceForSale * low, 2),
    MinUnitPriceForRent: rounded(month.UnitPriceForRent * low, 2),
    MaxUnitPriceForSale: rounded(month.UnitPriceForSale * high, 2),
    MaxUnitPriceForRent: rounded(month.UnitPriceForRent * high, 2),
    ComparableAreaForSale: areaOf(market, false),
    ComparableAreaForRent: areaOf(market, true),
    AverageAgeForSale: rounded(random.between(6, 24), 3),
    AverageAgeForRent: rounded(random.between(9, 28), 3),
    ListingPeriodForSale: rounded(random.between(45, 110), 3),
    ListingPeriodForRent: rounded(random.between(22, 60), 3),
    CountForSale: Math.ceil(stockOf(market, 1, false)),
    CountForRent: Math.ceil(stockOf(market, 1, true)),
    StockRatioSale: rounded(random.between(0.02, 0.06), 4),
    StockRatioRent: rounded(random.between(0.01, 0.03), 4),
    AnnualPriceChangeSale: month.UnitPriceSaleAnnualChange,
    AnnualPriceChangeRent: month.UnitPriceRentAnnualChange,
  };
}
