import { decryptDataWithWorklet } from '@/core/decryption';
import { endpoints } from '@/core/endpoints';
import type { Coordinate, GeoMap } from '@/core/geometry';
import { get } from '@/core/http';
import { addParameters } from '@/core/http';
import { Levels } from '@/core/reference';

export type GeoQuery = Record<string, number | boolean | null | undefined>;

/** The log lines for a request that fails and for an answer that cannot be used. */
export interface FailureLines {
  network: string;
  decryption: string;
}

export function failureLines(operation: string): FailureLines {
  return { network: `Network error in ${operation}:`, decryption: `Error during ${operation} decryption:` };
}

export type GeoAnswer = { status: 'found'; geoMap: GeoMap } | { status: 'notFound' | 'failed' };

/** Asks for a place's geography and decrypts it. Never rejects. */
export async function fetchGeoMap(query: GeoQuery, lines: FailureLines): Promise<GeoAnswer> {
  const encrypted = await get<string>(addParameters(endpoints.geo.mapV2, query), { useCache: true }).catch((error) => {
    console.error(lines.network, error);
  });
  if (!encrypted) return { status: 'failed' };

  try {
    // For a place that it does not know, the service answers with a list.
    const geoMap = await decryptDataWithWorklet<GeoMap | unknown[] | null>(encrypted);
    return geoMap && !Array.isArray(geoMap) && geoMap.features?.length ? { status: 'found', geoMap } : { status: 'notFound' };
  } catch (error) {
    console.error(lines.decryption, error);
    return { status: 'failed' };
  }
}

/** The region that holds a point, with the ids and names of the places above it. */
export async function getLocationGeoMap({ latitude, longitude }: Coordinate): Promise<GeoMap | undefined> {
  const query = { Lat: latitude, Long: longitude, Level: Levels.Point };
  const answer = await fetchGeoMap(query, failureLines('getLocationGeoMap'));
  return answer.status === 'found' ? answer.geoMap : undefined;
}
