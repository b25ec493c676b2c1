import { agentCount } from '../data/agents';
import { pricePerSquareMetre } from '../data/prices';
import { propertiesOf } from '../data/properties';
import { seeded } from '../data/random';
import { Country, childrenOf, isWithin, Level, type Place, placeFields, requestedPlace } from '../geography';
import { type Fields, get } from '../server';

const servedCountries: number[] = Object.values(Country);

/** One row for each child region of the requested place that has something to count. */
function countsByRegion(query: Fields, levelField: string, field: string, countOf: (region: Place) => number) {
  const place = requestedPlace(query, levelField);
  const regions = (place ? childrenOf(place) : []).filter((region) =>
    servedCountries.includes(placeFields(region).CountryId),
  );
  return { Data: regions.filter(countOf).map((region) => ({ ...placeFields(region), [field]: countOf(region) })) };
}

const districtsIn: Record<number, number> = { [Level.Country]: 900, [Level.City]: 40, [Level.County]: 6 };

/** Dear places are busy places. */
function busyness(subject: string, region: Place, perDistrict: number): number {
  const standing =
    region.parent && region.level !== Level.Country
      ? pricePerSquareMetre(region) / pricePerSquareMetre(region.parent)
      : 1;
  const luck = seeded(subject, region.level, region.id).between(0.4, 1.3);
  return Math.floor(perDistrict * (districtsIn[region.level] ?? 1) * standing ** 2 * luck);
}

export const thematicRoutes = [
  get('appUrl', '/RealtorRegionsThematicMap', ({ query }) =>
    countsByRegion(query, 'Level', 'RealtorCount', agentCount),
  ),

  get('appUrl', '/investment/thematic', ({ query }) =>
    countsByRegion(query, 'Level', 'ComparableCount', (region) => busyness('investments', region, 9)),
  ),

  get('apiUrl', '/tasinmazthematicmap', ({ query, user, state }) => {
    const owned = propertiesOf(state, user().id);
    const category = query.require('UserId', 'PropertyPriceType').number('PropertyCategory');
    const listed = owned.filter(({ record }) => !category || record.PropertyCategory === category);
    return countsByRegion(
      query,
      'DataLevel',
      'PropertyCount',
      (region) => listed.filter(({ place }) => isWithin(place, region)).length,
    );
  }),
];
