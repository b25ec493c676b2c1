import { addressLinesOf, Country, childrenOf, findPlaces, Level, type Place, placeFields, world } from '../geography';
import { type Fields, get } from '../server';
import { checkMapKey, reverseGeocode } from './surroundings';

const countryIds: Record<string, number> = {
  'country:tr': Country.Turkey,
  'country:es': Country.Spain,
  'country:pt': Country.Portugal,
};

const types: Record<number, string[]> = {
  [Level.City]: ['administrative_area_level_1', 'political', 'geocode'],
  [Level.County]: ['administrative_area_level_2', 'political', 'geocode'],
  [Level.District]: ['neighborhood', 'political', 'geocode'],
  [Level.Block]: ['route', 'geocode'],
  [Level.Parcel]: ['street_address', 'geocode'],
};

/** The ids from the country down. */
const placeIdOf = ({ id, parent }: Place): string => (parent?.parent ? `${placeIdOf(parent)}-${id}` : String(id));

function placeOfId(placeId: string): Place | undefined {
  return placeId
    .split('-')
    .reduce<Place | undefined>(
      (place, id) => place && childrenOf(place).find((child) => child.id === Number(id)),
      world,
    );
}

function checkCaller(query: Fields) {
  checkMapKey(query);
  query.require('language');
}

/** A filter on any other country than the three finds nothing. */
function placesNamed(query: Fields, field: string): Place[] {
  const filter = query.optionalText('components')?.toLowerCase();
  const countryId = filter ? countryIds[filter] : undefined;
  return filter && !countryId ? [] : findPlaces(query.optionalText(field) ?? '', { countryId });
}

const termsOf = (place: Place) => [...addressLinesOf(place), placeFields(place).CountryName];
const statusOf = (places: Place[]) => (places.length > 0 ? 'OK' : 'ZERO_RESULTS');

function predictionOf(place: Place) {
  const terms = termsOf(place);
  return {
    place_id: placeIdOf(place),
    description: terms.join(', '),
    terms: terms.map((value) => ({ value })),
    types: types[place.level],
    structured_formatting: { main_text: terms[0], secondary_text: terms.slice(1).join(', ') },
  };
}

export const placeSearchRoutes = [
  get('mapPlatformUrl', '/maps/api/place/autocomplete/json', ({ query }) => {
    checkCaller(query);
    const places = placesNamed(query, 'input');
    return { status: statusOf(places), predictions: places.map(predictionOf) };
  }),

  get('mapPlatformUrl', '/maps/api/geocode/json', ({ query }) => {
    if (query.has('latlng')) return reverseGeocode(query);
    checkCaller(query);
    const known = placeOfId(query.optionalText('placeId') ?? '');
    const places = known ? [known] : placesNamed(query.require('address'), 'address');
    return {
      status: statusOf(places),
      results: places.map((place) => ({
        place_id: placeIdOf(place),
        formatted_address: termsOf(place).join(', '),
        types: types[place.level],
        geometry: { location: { lat: place.center.latitude, lng: place.center.longitude } },
      })),
    };
  }),
];
