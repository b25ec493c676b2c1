import { decryptDataWithWorklet } from '@/core/decryption';
import { endpoints } from '@/core/endpoints';
import type { Coordinate, GeoMap } from '@/core/geometry';
import { addParameters, DEADLINE_MS, get, Method } from '@/core/http';
import { Levels } from '@/core/reference';
import { responseCache } from '@/core/storage';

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

async function readAnswer(encrypted: string, lines: FailureLines): Promise<GeoAnswer> {
  try {
    // If the service does not know the place, it sends a list.
    const geoMap = await decryptDataWithWorklet<GeoMap | unknown[] | null>(encrypted);
    return !Array.isArray(geoMap) && geoMap?.features?.length ? { status: 'found', geoMap } : { status: 'notFound' };
  } catch (error) {
    console.error(lines.decryption, error);
    return { status: 'failed' };
  }
}

/** Asks for a place's geography and decrypts it. Never rejects. */
export async function fetchGeoMap(query: GeoQuery, lines: FailureLines, timeout?: number): Promise<GeoAnswer> {
  const url = addParameters(endpoints.geo.mapV2, query);
  const encrypted = await get<string>(url, { useCache: true, timeout }).catch((error) =>
    console.error(lines.network, error),
  );
  if (!encrypted) return { status: 'failed' };

  const answer = await readAnswer(encrypted, lines);
  // A bad answer is removed from the response cache. Otherwise the level could not be opened until the cache expires.
  if (answer.status !== 'found') responseCache.remove({ url, method: Method.GET });
  return answer;
}

/**
 * The region that holds a point, with the ids and names of the places above it. `undefined` for a place that the
 * service does not know, `null` when the look-up failed.
 */
export async function getLocationGeoMap({ latitude, longitude }: Coordinate): Promise<GeoMap | null | undefined> {
  const query = { Lat: latitude, Long: longitude, Level: Levels.Point };
  // The time limit is shorter than for other requests, as a whole dashboard may be waiting for the answer. A short
  // limit is enough: the answer is small, as it holds only one region.
  const answer = await fetchGeoMap(query, failureLines('getLocationGeoMap'), DEADLINE_MS);
  if (answer.status === 'found') return answer.geoMap;
  return answer.status === 'failed' ? null : undefined;
}
