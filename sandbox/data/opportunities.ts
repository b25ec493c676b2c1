import { childrenOf, Level, type Place, requestedPlace } from '../geography';
import type { Fields } from '../server';
import { isOpportunity, type Listing, listingFilter, listingsIn, sourceFilter } from './listings';
import { currencyOf } from './prices';

const drawn = new WeakMap<Place, Listing[]>();

/** A county has those of all its districts. A larger place has a sample: drawing every district of it takes too long. */
function opportunitiesIn(place: Place): Listing[] {
  const known =
    drawn.get(place) ??
    (place.level === Level.County
      ? childrenOf(place).flatMap(opportunitiesIn)
      : listingsIn(place).filter(isOpportunity));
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
