import type { Coordinate } from '@/core/geometry';
import { coordinateOf, reverseGeocode, StatusError } from './api';
import { checkCoordinate, distanceMessages, kilometresBetween, PROBE_POINT } from './distance';
import { type Estimator, passes } from './estimator';

export interface RoadDistanceResult {
  distanceKm: number;
  nearestRoadLocation: Coordinate;
  address: string | undefined;
}

const refusals: Partial<Record<number, string>> = {
  400: 'INVALID_REQUEST',
  403: 'GEOCODING_API_DISABLED',
  429: 'OVER_QUERY_LIMIT',
};

function nameRefusal(error: unknown): never {
  const refusal = error instanceof StatusError && refusals[error.status];
  throw refusal ? new Error(refusal) : error;
}

/** The distance, in a straight line, to the first road that the service names at the point. */
export async function estimateDistanceToNearestRoad(point: Coordinate): Promise<RoadDistanceResult> {
  checkCoordinate(point);
  const answer = await reverseGeocode(point, ['route']).catch(nameRefusal);
  if (!answer) throw new Error('No data received from Geocoding API');

  const { status, results } = answer;
  const road = results?.[0];
  if (!road || status === 'ZERO_RESULTS') throw new Error('ZERO_RESULTS: No roads found near this location');
  if (status === 'OVER_QUERY_LIMIT' || status === 'REQUEST_DENIED') throw new Error(status);

  const nearestRoadLocation = coordinateOf(road.geometry.location);
  return {
    distanceKm: kilometresBetween(point, nearestRoadLocation),
    nearestRoadLocation,
    address: road.formatted_address,
  };
}

export const testGeocodingRoadService = () =>
  passes(estimateDistanceToNearestRoad(PROBE_POINT), 'Geocoding road service test failed:');

export const roadEstimator: Estimator<RoadDistanceResult> = {
  estimate: estimateDistanceToNearestRoad,
  failureLog: 'Road distance calculation failed:',
  ...distanceMessages,
};
