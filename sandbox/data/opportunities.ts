import { childrenOf, Level, type Place, randomPlaceIn, requestedPlace } from '../geography';
import type { Fields } from '../server';
import { isOpportunity, type Listing, listingFilter, listingsIn, sourceFilter } from './listings';
import { currencyOf } from './prices';
import { seeded } from './random';

const drawn = new WeakMap<Place, Listing[]>();

/** Dividing a county into districts is what takes time, and a Spanish province has hundreds of them. */
const MOST_COUNTIES = 40;
const SPOTS_PER_DISTRICT = 30;
const SPOTS_PER_COUNTY = 5;

/** A county has those of all its districts. A city has a few for each county, and a larger place a sample. */
function draw(place: Place): Listing[] {
  if (place.level === Level.County) return childrenOf(place).flatMap(opportunitiesIn);
  if (place.level !== Level.City) return listingsIn(place, SPOTS_PER_DISTRICT).filter(isOpportunity);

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

/** What an investment query finds, for its list and for the map's colours alike. Bounds are in the place's currency. */
export function opportunitiesFor(query: Fields) {
  const place = requestedPlace(query.require('PropertyCategory', 'PropertyType', 'PropertyPriceType'));
  const currency = place && currencyOf(place);
  const listings = place ? opportunitiesIn(place) : [];
  return { currency, matches: listings.filter(listingFilter(query, currency)).filter(sourceFilter(query)) };
}
