import { ancestorAt, Country, Level, type Place } from '../geography';
import { seeded } from './random';

export type PriceCategory = 'housing' | 'commercial' | 'plot' | 'land';

export interface PriceQuery {
  /** Housing by default. */
  category?: PriceCategory;
  /** 0, the default, is this month. A negative number gives a forecast. */
  monthsAgo?: number;
  /** A month's rent instead of the sale price. */
  forRent?: boolean;
}

/** Today's price of a square metre of housing, its growth a month, and the share of it that a year's rent brings. */
const turkishMarket = { currency: 1, price: 34_000, growth: 0.03, swing: 0.2, rentalYield: 0.068 };
const euroMarket = { currency: 3, price: 1900, growth: 0.005, swing: -0.02, rentalYield: 0.052 };

const categoryFactors: Record<PriceCategory, number> = { housing: 1, commercial: 1.35, plot: 0.22, land: 0.012 };

/** How much dearer than its parent a well-known place is. Every other place draws its factor. */
// biome-ignore format: a table
const knownFactors: Record<string, number> = {
  'Türkiye/İstanbul': 1.75, 'Türkiye/Muğla': 2.1, 'Türkiye/Antalya': 1.35, 'Türkiye/İzmir': 1.35, 'Türkiye/Ankara': 0.95,
  'İstanbul/Kadıköy': 2.3, 'İstanbul/Beşiktaş': 2.5, 'İstanbul/Sarıyer': 2.5, 'İstanbul/Bakırköy': 1.8,
  'İstanbul/Üsküdar': 1.5, 'İstanbul/Şişli': 1.4, 'İstanbul/Esenyurt': 0.5, 'Ankara/Çankaya': 1.6, 'İzmir/Çeşme': 2.4,
  'España/Madrid': 1.8, 'España/Barcelona': 1.6, 'España/Illes Balears': 2.1, 'Madrid/Madrid': 1.5,
  'Madrid/Salamanca': 1.7, 'Madrid/Centro': 1.35, 'Portugal/Lisboa': 1.9, 'Portugal/Porto': 1.4, 'Lisboa/Lisboa': 1.5,
};

const drawnFactors: Record<number, [least: number, most: number]> = {
  // Only those that the service doesn't cover in depth: the others have a market of their own.
  [Level.Country]: [0.35, 2.2],
  [Level.City]: [0.55, 1.05],
  [Level.County]: [0.7, 1.2],
  [Level.District]: [0.75, 1.3],
  [Level.Block]: [0.92, 1.08],
  [Level.Parcel]: [0.97, 1.03],
};

const marketOf = (place: Place) =>
  ancestorAt(place, Level.Country)?.id === Country.Turkey ? turkishMarket : euroMarket;

/** The currency code of the place's prices: lira in Turkey, euro elsewhere. */
export function currencyOf(place: Place): number {
  return marketOf(place).currency;
}

/** The place's price against its country's, that month: each level adds a standing and a drift of its own. */
function standingOf(place: Place | undefined, monthsAgo: number): number {
  const range = place && drawnFactors[place.level];
  if (!range || (place.level === Level.Country && place.id <= Country.Portugal)) return 1;
  const random = seeded('price', place.level, place.id);
  const [drawn, drift, phase] = [random.between(...range), random.between(-0.001, 0.001), random.between(0, 6)];
  const ripple = 0.012 * (Math.sin(monthsAgo / 3 + phase) - Math.sin(phase));
  const factor = knownFactors[`${place.parent?.name}/${place.name}`] ?? drawn;
  return factor * Math.exp(ripple - drift * monthsAgo) * standingOf(place.parent, monthsAgo);
}

/** The one source of prices: trends, listings, valuations and heat maps all start here, so they agree. */
export function pricePerSquareMetre(place: Place, query: PriceQuery = {}): number {
  const { category = 'housing', monthsAgo = 0, forRent = false } = query;
  const { price, growth, swing, rentalYield } = marketOf(place);
  // The swing bends the curve: in Turkey growth has calmed lately, elsewhere it has picked up.
  const course = Math.exp(-growth * monthsAgo + swing * Math.sin(monthsAgo / 14));
  const standing = standingOf(place, monthsAgo);
  const sale = price * course * standing * categoryFactors[category];
  // Dear places yield less.
  const value = forRent ? (sale * rentalYield) / standing ** 0.2 / 12 : sale;
  return Math.round(value * 100) / 100;
}

/** As an owner would ask it: three significant digits. */
export function askingPrice(amount: number): number {
  return Number(amount.toPrecision(3));
}
