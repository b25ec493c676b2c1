/*
 * Answers questions about the people of an area: census figures, where they come from, property
 * offered to foreigners, and elections. countedArea turns the query into a place and the part of
 * it that is meant, and the first three routes scale their figures by that part. Made-up numbers
 * are drawn from generators seeded with the place, so the same query gets the same answer.
 */
import type { DemographyRecord, ForeignSupplyRecord, OriginsRecord } from '../../src/core/records/demography';
import { electionsOf } from '../data/census/elections';
import { censusOf, subRegionRow } from '../data/census/figures';
import { populationOf } from '../data/census/population';
import { seeded } from '../data/random';
import { ancestorAt, childrenOf, Level, type Place, requestedPlace } from '../geography';
import { encrypted, type Fields, get } from '../server';

const LEVELS_WITH_REGIONS: number[] = [Level.Country, Level.City, Level.County];
const LISTED_ORIGINS = 10;

const regionsOf = (place: Place) => (LEVELS_WITH_REGIONS.includes(place.level) ? childrenOf(place) : []);

/** How much of its district a circle or a drawn polygon stands for. */
function coverage(query: Fields, district: Place): number {
  const level = query.number('Level');
  // Seeded with the shape's text, so the same polygon keeps its share, between 0.2 and 0.9.
  if (level === Level.DrawnPolygon) return seeded('census shape', query.text('Wkt')).between(0.2, 0.9);
  if (level !== Level.Point) return 1;
  // A radius of 500 covers about 785,398, which is 0.39 of a district with an area of 2,000,000.
  // The limits keep a tiny circle at 0.05 and a huge one at 3.
  return Math.min(3, Math.max(0.05, (Math.PI * (query.optionalNumber('Radius') ?? 500) ** 2) / district.area));
}

/** Nothing is counted for the whole world, which is asked for without a query. */
function countedArea(query: Fields) {
  const place = query.has('Level') ? requestedPlace(query) : undefined;
  return place && place.level !== Level.World ? { place, part: coverage(query, place) } : undefined;
}

/** The natives of the place's own city come first. */
function originsOf(place: Place, part: number): OriginsRecord {
  const random = seeded('origins', place.level, place.id);
  const home = ancestorAt(place, Level.City);
  // home is taken out here because it is put in front below and would otherwise appear twice. A
  // place above city level has none, so its list is purely shuffled.
  const others = childrenOf(ancestorAt(place, Level.Country) ?? place).filter((city) => city !== home);
  const cities = [...(home ? [home] : []), ...random.shuffle(others)].slice(0, LISTED_ORIGINS);
  const natives = populationOf(place) * part * random.between(0.15, 0.25);

  // Counts shrink with rank: 1000 natives give 1000, 536 and 372 for the first three cities.
  return {
    FellowCountryman: cities.map(({ name }, rank) => ({
      CitizenCity: name,
      CountOf: Math.round(natives / (rank + 1) ** 0.9),
    })),
  };
}

function foreignSupplyOf(place: Place, part: number): ForeignSupplyRecord {
  const random = seeded('foreign supply', place.level, place.id);
  const listings = censusOf(place, part).TotalAgentListingCount ?? 0;
  // 200 listings split into 150, 30 and 20.
  const [HouseTotal, CommercialTotal, LandTotal] = [0.75, 0.15, 0.1].map((share) => Math.round(listings * share));
  // Each call draws a new share, so the order of the calls below decides which figure each kind
  // gets.
  const offered = (all = 0) => Math.round(all * random.between(0.005, 0.06));

  return {
    HouseCount: offered(HouseTotal),
    HouseTotal,
    CommercialCount: offered(CommercialTotal),
    CommercialTotal,
    LandCount: offered(LandTotal),
    LandTotal,
  };
}

export const demographyRoutes = [
  get('appUrl', '/demography/Values', ({ query }) => {
    const area = countedArea(query);
    const record: DemographyRecord = area
      ? { Demography: censusOf(area.place, area.part), SubRegionals: regionsOf(area.place).map(subRegionRow) }
      : { Demography: null };
    return encrypted(record);
  }),

  get('appUrl', '/fellowcountryman', ({ query }) => {
    const area = countedArea(query);
    return area ? originsOf(area.place, area.part) : { FellowCountryman: [] };
  }),

  get('appUrl', '/arabiccomparables', ({ query }) => {
    const area = countedArea(query);
    return area ? foreignSupplyOf(area.place, area.part) : {};
  }),

  get('appUrl', '/election', ({ query }) => {
    // Uses the place as it is, without countedArea, so a circle or polygon does not scale the
    // results.
    const place = requestedPlace(query);
    return place ? electionsOf(place, regionsOf(place)) : [];
  }),
];
