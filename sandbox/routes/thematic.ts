/*
 * Serves the counts that a thematic map shows per region: realtors, investments and valued
 * properties. The routes differ in the counting function they hand to `countsByRegion`, which
 * finds the requested place, walks its children and builds the rows.
 */
import { agentCount } from '../data/agents';
import { opportunitiesFor } from '../data/opportunities';
import { filteredProperties } from '../data/propertySearch';
import { Country, childrenOf, isWithin, type Place, placeFields, requestedPlace } from '../geography';
import { type Fields, get } from '../server';

const servedCountries: number[] = Object.values(Country);

/** One row for each child region of the requested place that has something to count. */
function countsByRegion(query: Fields, levelField: string, field: string, countOf: (region: Place) => number) {
  const place = requestedPlace(query, levelField);
  // When no place is found there are no regions, and the answer is an empty `Data`, not a refusal.
  const regions = (place ? childrenOf(place) : []).filter((region) =>
    servedCountries.includes(placeFields(region).CountryId),
  );
  // The count itself serves as the filter: 0 is falsy, so such a region gets no row. `countOf`
  // runs a second time for regions that stay, so it must give the same number twice.
  return { Data: regions.filter(countOf).map((region) => ({ ...placeFields(region), [field]: countOf(region) })) };
}

/**
 * Takes the places first and the region later, so the property search runs once per request and
 * not once per region.
 */
const countWithin = (places: Place[]) => (region: Place) => places.filter((place) => isWithin(place, region)).length;

export const thematicRoutes = [
  get('appUrl', '/RealtorRegionsThematicMap', ({ query }) =>
    countsByRegion(query, 'Level', 'RealtorCount', agentCount),
  ),

  get('appUrl', '/investment/thematic', ({ query }) =>
    countsByRegion(query, 'Level', 'ComparableCount', opportunitiesFor(query).countIn),
  ),

  get('apiUrl', '/tasinmazthematicmap', (call) => {
    const places = filteredProperties(call).map(({ place }) => place);
    return countsByRegion(call.query.require('PropertyPriceType'), 'DataLevel', 'PropertyCount', countWithin(places));
  }),
];
