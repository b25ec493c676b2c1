import { endpoints } from '@/core/endpoints';
import type { Coordinate } from '@/core/geometry';
import { withQuery } from '@/core/http';
import { mapPlatformKey } from '@/core/mapPlatformKey';
import { transport } from '@/platform/transport';
import { TransportFailure } from '@/platform/transport/interface';

// These requests go straight to the map platform, so they have none of the app's headers, and their answers are not
// cached.

export interface LatLng {
  lat: number;
  lng: number;
}

export interface ElevationResult {
  /** In metres. */
  elevation: number;
  location: LatLng;
}

export interface GeocodingResult {
  geometry: { location: LatLng };
  types?: string[];
  formatted_address?: string;
}

export interface NearbyPlace {
  place_id: string;
  geometry: { location: LatLng };
  types?: string[];
  vicinity?: string;
  name?: string;
}

interface Answer<Result> {
  status?: string;
  results?: Result[] | null;
  error_message?: string;
}

/** A response whose status is not a success. */
export class StatusError extends Error {
  constructor(
    readonly status: number,
    statusText: string,
  ) {
    super(`HTTP error! status: ${status} - ${statusText}`);
  }
}

const JSON_TYPE = 'application/json';
/** The user cannot go on while a service is asked. */
const LONGEST_MS = 10_000;
const connectionFailures: string[] = [TransportFailure.Unreachable, TransportFailure.TimedOut];

const written = ({ latitude, longitude }: Coordinate) => `${latitude},${longitude}`;

export const coordinateOf = ({ lat, lng }: LatLng): Coordinate => ({ latitude: lat, longitude: lng });

const isPosition = (at: LatLng | undefined) => Number.isFinite(at?.lat) && Number.isFinite(at?.lng);

/** Leaves out the results that have no position. */
function located<Result extends { geometry: { location: LatLng } }>(answer: Answer<Result> | null) {
  return answer && { ...answer, results: answer.results?.filter((result) => isPosition(result?.geometry?.location)) };
}

export const isMeasured = (result: ElevationResult) =>
  Number.isFinite(result?.elevation) && isPosition(result.location);

async function ask<Result>(service: string, url: string, headers?: Record<string, string>) {
  const key = mapPlatformKey();
  if (!key) throw new Error('Google Maps API key not found. Please check configuration.');

  try {
    const response = await transport.send(withQuery(url, { key }), {
      headers: { ...headers, 'Content-Type': JSON_TYPE },
      timeout: LONGEST_MS,
    });
    if (!response.ok) throw new StatusError(response.status, response.statusText);
    return (await response.json()) as Answer<Result> | null;
  } catch (error) {
    if (!(error instanceof Error && connectionFailures.includes(error.message))) throw error;
    // The cause is left out, because it would be logged too and may quote the address with the key.
    throw new Error(`Unable to connect to ${service} service. Please try again later.`);
  }
}

/** One result for each point, in their order. */
export function fetchElevations(points: readonly Coordinate[]) {
  const url = withQuery(endpoints.geoCode.elevation, { locations: points.map(written).join('|') });
  return ask<ElevationResult>('elevation', url, { Accept: JSON_TYPE });
}

export function reverseGeocode(point: Coordinate, types: readonly string[]) {
  const url = withQuery(endpoints.geoCode.googleGeoCode, { latlng: written(point), result_type: types.join('|') });
  return ask<GeocodingResult>('geocoding', url).then(located);
}

/** `radius` is in metres. */
export function searchNearby(point: Coordinate, radius: number, type: string) {
  const url = withQuery(endpoints.geoCode.nearbySearch, { location: written(point), radius, type });
  return ask<NearbyPlace>('places', url).then(located);
}
