import { endpoints } from './endpoints';
import { get, withQuery } from './http';
import { mapPlatformKey } from './mapPlatformKey';
import { Countries } from './reference';

const COUNTRY_FILTERS = new Map<number | null, string>([
  [Countries.Turkey, 'country:tr'],
  [Countries.Spain, 'country:es'],
  [Countries.Portugal, 'country:pt'],
]);

/**
 * The search parameter `components`, which limits a search to the country. `undefined` for a country that is not in the
 * table above: the search is then worldwide.
 */
export const countryFilter = (countryId: number | null) => COUNTRY_FILTERS.get(countryId);

interface AddressQuery {
  address: string;
  language: string;
  placeId?: string;
  components?: string;
}

interface GeocoderAnswer {
  results?: { geometry?: { location?: { lat?: number | null; lng?: number | null } | null } | null }[] | null;
}

/** The position of the first result. `undefined` if there is no result, `null` if the geocoder could not be asked. */
export async function geocodeAddress(
  { address, language, placeId = '', components }: AddressQuery,
  signal?: AbortSignal,
) {
  const query = { types: 'geocode', key: mapPlatformKey(), language, address, placeId, components };
  const answer = await get<GeocoderAnswer>(withQuery(endpoints.geoCode.googleGeoCode, query), {
    useCache: true,
    signal,
    whenEmpty: {},
  });
  if (!answer) return null;

  const { lat, lng } = answer.results?.[0]?.geometry?.location ?? {};
  return typeof lat === 'number' && typeof lng === 'number' ? { lat, lng } : undefined;
}
