/*
 * Turns a written address into a coordinate through the shared place search, passing on the
 * caller's abort signal.
 */
import type { Coordinate } from '@/core/geometry';
import { countryFilter, geocodeAddress } from '@/core/placeSearch';
import type { LanguageCodes } from '@/locales';

interface LocationQuery {
  address: string;
  language: LanguageCodes;
  /** Where the device is. */
  countryId: number | null;
}

export async function geocodeLocation(
  { address, language, countryId }: LocationQuery,
  signal?: AbortSignal,
): Promise<Coordinate | null> {
  // The country narrows the search through `countryFilter`. A lookup without a result gives null,
  // not an error.
  const found = await geocodeAddress({ address, language, components: countryFilter(countryId) }, signal);
  return found ? { latitude: found.lat, longitude: found.lng } : null;
}
