import { endpoints } from './endpoints';
import { get, withQuery } from './http';
import { mapPlatformKey } from './mapPlatformKey';
import { Countries } from './reference';

const COUNTRY_FILTERS = new Map<number | null, string>([
  [Countries.Turkey, 'country:tr'],
  [Countries.Spain, 'country:es'],
  [Countries.Portugal, 'country:pt'],
]);

/** The `components` that keep a search inside a country. In any other country it is worldwide. */
export const countryFilter = (countryId: number | null) => COUNTRY_FILTERS.get(countryId);

interface AddressQuery {
  address: string;
  language: string;
  placeId?: string;
  components?: string;
}

interface GeocoderAnswer {
  results?: { geometry?: { location?: { lat: number; lng: number } } }[];
}

/** Where the first find for an address lies. */
export async function geocodeAddress(
  { address, language, placeId = '', components }: AddressQuery,
  signal?: AbortSignal,
) {
  const query = { types: 'geocode', key: mapPlatformKey(), language, address, placeId, components };
  const answer = await get<GeocoderAnswer>(withQuery(endpoints.geoCode.googleGeoCode, query), {
    useCache: true,
    signal,
  });
  return answer?.results?.[0]?.geometry?.location;
}
