import { ancestorAt, childrenOf, Level, type Place } from '../../geography';
import { pricePerSquareMetre } from '../prices';
import { type Random, seeded } from '../random';

/** In thousands. The other places share what these leave of their parent's population. */
// biome-ignore format: a table
const knownPopulations: Record<string, number> = {
  Türkiye: 85_372, España: 48_592, Portugal: 10_639,
  'Türkiye/İstanbul': 15_656, 'Türkiye/Ankara': 5803, 'Türkiye/İzmir': 4480, 'Türkiye/Bursa': 3215, 'Türkiye/Antalya': 2696,
  'İstanbul/Kadıköy': 468, 'İstanbul/Beşiktaş': 169, 'İstanbul/Esenyurt': 978, 'Ankara/Çankaya': 938,
  'España/Madrid': 7002, 'España/Barcelona': 5878, 'Portugal/Lisboa': 2355, 'Portugal/Porto': 1846,
};

/** The share of its province that lives in a capital of the same name. */
const CAPITAL_SHARE = 0.35;
const RESIDENTS_PER_SQUARE_METRE = 60e-6;

const populations = new WeakMap<Place, number>();

function knownPopulation({ level, name, parent }: Place, parentPopulation: number): number | undefined {
  const thousands = knownPopulations[level === Level.Country ? name : `${parent?.name}/${name}`];
  if (thousands) return thousands * 1000;
  return level === Level.County && name === parent?.name ? parentPopulation * CAPITAL_SHARE : undefined;
}

/** A place's children add up to it, so the map and the cards agree. */
export function populationOf(place: Place): number {
  if (!place.parent || place.level === Level.Country) {
    return Math.round(knownPopulation(place, 0) ?? place.area * RESIDENTS_PER_SQUARE_METRE);
  }
  if (!populations.has(place)) sharePopulation(place.parent);
  return populations.get(place) ?? 0;
}

function sharePopulation(parent: Place): void {
  const whole = populationOf(parent);
  const children = childrenOf(parent).map((place) => ({
    place,
    known: knownPopulation(place, whole),
    weight: seeded('population', place.level, place.id).between(0.5, 1.5) ** 2,
  }));
  const rest = whole - total(children.map(({ known }) => known ?? 0));
  const weights = total(children.map(({ known, weight }) => (known ? 0 : weight)));
  for (const { place, known, weight } of children)
    populations.set(place, Math.round(known ?? (rest * weight) / weights));
}

/** From about -1 to 1: dear places have richer, older and better schooled residents. */
export function affluenceOf(place: Place): number {
  const country = ancestorAt(place, Level.Country) ?? place;
  return Math.tanh(Math.log(pricePerSquareMetre(place) / pricePerSquareMetre(country)));
}

export const total = (figures: readonly number[]) => figures.reduce((sum, figure) => sum + figure, 0);

export const percent = (share: number) => Math.round(share * 10_000) / 100;

/** Each category's weight in an average place, and how much it grows with affluence. */
export type Mix = Record<string, readonly [weight: number, growth?: number]>;

/** Shares that add up to 1, in the order of the mix. */
export function sharesOf(mix: Mix, affluence: number, random: Random): [name: string, share: number][] {
  const weights = Object.entries(mix).map(([name, [weight, growth = 0]]): [string, number] => [
    name,
    weight * Math.exp(growth * affluence) * random.between(0.88, 1.12),
  ]);
  const whole = total(weights.map(([, weight]) => weight));
  return weights.map(([name, weight]) => [name, weight / whole]);
}
