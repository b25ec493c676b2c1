import { childrenOf, isWithin, Level, type Place, randomPlaceIn, requestedPlace } from '../geography';
import type { Fields } from '../server';
import { opportunityCount, sum } from './headcount';
import { isOpportunity, type Listing, listingFilter, listingsIn, sourceFilter } from './listings';
import { currencyOf } from './prices';
import { seeded } from './random';

const drawn = new WeakMap<Place, Listing[]>();

/** Dividing a county into districts is what takes time, and a Spanish province has hundreds of them. */
const MOST_COUNTIES = 40;
const SPOTS_PER_COUNTY = 5;

/** A county has those of all its districts. A city has a few for each county, and a larger place a sample. */
function draw(place: Place): Listing[] {
  if (place.level === Level.County) return childrenOf(place).flatMap(opportunitiesIn);
  if (place.level === Level.District) {
    // A spot yields about one.
    const wanted = opportunityCount(place);
    return listingsIn(place, Math.ceil(1.5 * wanted) + 5)
      .filter(isOpportunity)
      .slice(0, wanted);
  }
  if (place.level !== Level.City) return listingsIn(place).filter(isOpportunity);

  const random = seeded('opportunities', place.id);
  return random
    .shuffle(childrenOf(place))
    .slice(0, MOST_COUNTIES)
    .flatMap((county) => listingsIn(randomPlaceIn(county, Level.District, random), SPOTS_PER_COUNTY))
    .filter(isOpportunity);
}

function opportunitiesIn(place: Place): Listing[] {
  const known = drawn.get(place) ?? draw(place);
  drawn.set(place, known);
  return known;
}

/**
 * What an investment query finds, for its list and for the map's colours alike. Bounds are in the place's currency.
 * Above a county the `matches` are a sample, and the counts are those of the whole place, thinned as the sample was.
 */
export function opportunitiesFor(query: Fields) {
  const place = requestedPlace(query.require('PropertyCategory', 'PropertyType', 'PropertyPriceType'));
  const currency = place && currencyOf(place);
  const listings = place ? opportunitiesIn(place) : [];
  const matches = listings.filter(listingFilter(query, currency)).filter(sourceFilter(query));
  const isSample = place && place.level !== Level.County && place.level !== Level.District;

  function countIn(region: Place): number {
    if (!isSample) return matches.filter(({ district }) => isWithin(district, region)).length;
    return Math.ceil((opportunityCount(region) * matches.length) / (listings.length || 1));
  }

  return { currency, matches, countIn, total: () => (isSample ? sum(childrenOf(place).map(countIn)) : matches.length) };
}
