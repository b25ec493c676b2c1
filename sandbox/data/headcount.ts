import { ancestorAt, Country, childrenOf, Level, type Place } from '../geography';
import { namesBelow } from '../geography/subdivision';
import { pricePerSquareMetre } from './prices';
import { seeded } from './random';

interface Density {
  subject: string;
  /** In an average district of a county. `standing` is the county's prices against its country's. */
  perDistrict(standing: number, luck: number): number;
  /** The sums of their cities. Adding them up would draw every county, which takes seconds. */
  countryCounts: Record<number, number>;
}

export const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** How many of something a district or a larger place has: the sum of its parts, so that map and list agree. */
function headcount({ subject, perDistrict, countryCounts }: Density): (place: Place) => number {
  const counts = new WeakMap<Place, number>();
  const luckOf = (place: Place) => seeded(subject, place.level, place.id).between(0.6, 1.3);

  /** Counted without drawing the districts, which a map of a country could not wait for. */
  function countOfCounty(county: Place): number {
    const standing = pricePerSquareMetre(county) / pricePerSquareMetre(ancestorAt(county, Level.Country) ?? county);
    return Math.ceil(namesBelow(county).length * perDistrict(standing, luckOf(county)));
  }

  /** Its share of the county's, rounded so that the shares add up. */
  function countOfDistrict(district: Place, county: Place): number {
    const districts = childrenOf(county);
    const weights = districts.map(luckOf);
    const upTo = (end: number) => Math.round((countOf(county) * sum(weights.slice(0, end))) / sum(weights));
    const index = districts.indexOf(district);
    return upTo(index + 1) - upTo(index);
  }

  function count(place: Place): number {
    if (place.level === Level.Country) return countryCounts[place.id] ?? 0;
    if (place.level === Level.County) return countOfCounty(place);
    if (place.level === Level.District) return place.parent ? countOfDistrict(place, place.parent) : 0;
    return place.level === Level.Block || place.level === Level.Parcel ? 0 : sum(childrenOf(place).map(countOf));
  }

  function countOf(place: Place): number {
    const known = counts.get(place) ?? count(place);
    counts.set(place, known);
    return known;
  }

  return countOf;
}

/** Dear places are busy places. */
export const agentCount = headcount({
  subject: 'agents',
  perDistrict: (standing, luck) => 4 + 3 * standing ** 2 * luck,
  countryCounts: { [Country.Turkey]: 218_267, [Country.Spain]: 329_460, [Country.Portugal]: 8_207 },
});

export const opportunityCount = headcount({
  subject: 'opportunities',
  perDistrict: (standing, luck) => 4 + 9 * Math.min(standing, 3) * luck,
  countryCounts: { [Country.Turkey]: 380_675, [Country.Spain]: 582_620, [Country.Portugal]: 14_005 },
});
