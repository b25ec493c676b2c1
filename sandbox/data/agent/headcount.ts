import { ancestorAt, Country, childrenOf, Level, type Place } from '../../geography';
import { districtNamesOf } from '../../geography/subdivision';
import { pricePerSquareMetre } from '../prices';
import { seeded } from '../random';

const counts = new WeakMap<Place, number>();

/** The sums of their cities, rounded. Adding them up would draw every county, which takes seconds. */
const countryCounts: Record<number, number> = {
  [Country.Turkey]: 218_300,
  [Country.Spain]: 329_500,
  [Country.Portugal]: 8_200,
};

const luckOf = (place: Place) => seeded('agents', place.level, place.id).between(0.6, 1.3);
const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** Dear places are busy places. Counted without drawing the districts, which a map of a country could not wait for. */
function countOfCounty(county: Place): number {
  const standing = pricePerSquareMetre(county) / pricePerSquareMetre(ancestorAt(county, Level.Country) ?? county);
  return Math.ceil(districtNamesOf(county).length * (4 + 3 * standing ** 2 * luckOf(county)));
}

/** Its share of the county's, rounded so that the shares add up. */
function countOfDistrict(district: Place, county: Place): number {
  const districts = childrenOf(county);
  const weights = districts.map(luckOf);
  const upTo = (end: number) => Math.round((agentCount(county) * sum(weights.slice(0, end))) / sum(weights));
  const index = districts.indexOf(district);
  return upTo(index + 1) - upTo(index);
}

function count(place: Place): number {
  if (place.level === Level.Country) return countryCounts[place.id] ?? 0;
  if (place.level === Level.County) return countOfCounty(place);
  if (place.level === Level.District) return place.parent ? countOfDistrict(place, place.parent) : 0;
  return place.level === Level.Block || place.level === Level.Parcel ? 0 : sum(childrenOf(place).map(agentCount));
}

/** How many agents a district or a larger place has: the sum of its parts, so that the map and the list agree. */
export function agentCount(place: Place): number {
  const known = counts.get(place) ?? count(place);
  counts.set(place, known);
  return known;
}
