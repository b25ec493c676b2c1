import { type Coordinate, centralAngle } from '@/core/geometry';
import { type Estimator, hasPosition } from './estimator';

// Used by the estimators of the distance to a road and to a settlement.

const MEAN_EARTH_RADIUS_KM = 6371;

/** A point in a city, for testing the two services. One should find a road there, and the other a settlement. */
export const PROBE_POINT = { latitude: 60.17088, longitude: 24.942795 };

export const kilometresBetween = (from: Coordinate, to: Coordinate) => MEAN_EARTH_RADIUS_KM * centralAngle(from, to);

export function checkCoordinate(point: Coordinate): void {
  if (!hasPosition(point)) throw new Error('Invalid coordinates provided');
  if (Math.abs(point.latitude) > 90 || Math.abs(point.longitude) > 180) {
    throw new Error('Invalid coordinates: latitude must be between -90 and 90, longitude between -180 and 180');
  }
}

export const distanceMessages: Pick<Estimator<unknown>, 'messages' | 'otherMessage'> = {
  messages: [
    ['elevation_network_failed', 'Unable to connect'],
    [
      'distance_service_error',
      'OVER_QUERY_LIMIT',
      'REQUEST_DENIED',
      'INVALID_REQUEST',
      'HTTP error',
      'API key not found',
      'GEOCODING_API_DISABLED',
    ],
    ['distance_no_data', 'ZERO_RESULTS', 'Invalid coordinates'],
  ],
  otherMessage: 'distance_generic_error',
};
