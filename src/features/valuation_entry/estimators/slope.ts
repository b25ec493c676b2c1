import { type Coordinate, toRadians } from '@/core/geometry';
import { landSlopeList, type SelectOption } from '@/core/options';
import type { LanguageFile } from '@/locales';
import { type ElevationResult, fetchElevations, isMeasured } from './api';
import { type Estimator, hasPosition, passes } from './estimator';

export interface SlopeResult {
  /** The steepest grade that was found. */
  slopePercentage: number;
  /** A code of `landSlopeList`. */
  slopeCategory: number;
  /** In metres, like `elevationRange`. */
  averageElevation: number;
  elevationRange: number;
}

const METRES_PER_DEGREE = 111_000;
const DEFAULT_RADIUS = 100;
const LARGEST_RADIUS = 10_000;
/**
 * The slope between the highest and the lowest point is calculated as if they were this many metres apart, whatever the
 * radius.
 */
const RANGE_SPAN = 200;
const GRID_CENTRE = 4;
const PROBE_POINT = { latitude: 28.0026, longitude: 86.8528 };

const metresPerDegreeEast = (latitude: number) => METRES_PER_DEGREE * Math.cos(toRadians(latitude));

/** Nine points around a position, row by row from the south-west. */
function gridAround({ latitude, longitude }: Coordinate, radius: number): Coordinate[] {
  const [northStep, eastStep] = [radius / METRES_PER_DEGREE, radius / metresPerDegreeEast(latitude)];
  const steps = [-1, 0, 1];
  return steps.flatMap((row) =>
    steps.map((column) => ({ latitude: latitude + row * northStep, longitude: longitude + column * eastStep })),
  );
}

function gradeBetween(centre: ElevationResult, other: ElevationResult): number {
  const north = (other.location.lat - centre.location.lat) * METRES_PER_DEGREE;
  const east = (other.location.lng - centre.location.lng) * metresPerDegreeEast(centre.location.lat);
  const distance = Math.hypot(north, east);
  return distance > 0 ? (Math.abs(other.elevation - centre.elevation) / distance) * 100 : 0;
}

export function slopeCategoryOf(percentage: number): number {
  if (percentage <= 3) return 1;
  return percentage <= 15 ? 2 : 3;
}

export function getSlopeCategoryLabel(category: number, t: LanguageFile): string {
  return landSlopeList(t).find(({ value }) => value === category)?.label ?? 'Unknown';
}

export function getSlopeListItem(category: number, t: LanguageFile): SelectOption<number> {
  return { label: getSlopeCategoryLabel(category, t), value: category };
}

export function getAutoSelectedSlope(result: SlopeResult | undefined, t: LanguageFile) {
  return landSlopeList(t).find(({ value }) => value === result?.slopeCategory);
}

function slopeOf(samples: ElevationResult[]): SlopeResult {
  if (samples.length < 2) throw new Error('Need at least 2 elevation points to calculate slope');
  const centre = samples[GRID_CENTRE];
  if (!centre) throw new Error('The elevation of the centre is missing');

  const heights = samples.map(({ elevation }) => elevation);
  const elevationRange = Math.max(...heights) - Math.min(...heights);
  const grades = samples.map((sample) => gradeBetween(centre, sample));
  const slopePercentage = Math.max(...grades, (elevationRange / RANGE_SPAN) * 100);

  return {
    slopePercentage,
    slopeCategory: slopeCategoryOf(slopePercentage),
    averageElevation: heights.reduce((sum, height) => sum + height) / heights.length,
    elevationRange,
  };
}

async function elevationsAt(points: Coordinate[]): Promise<ElevationResult[]> {
  const answer = await fetchElevations(points);
  if (!answer) throw new Error('No data received from elevation API');
  if (answer.status !== 'OK') throw new Error(`Elevation API error: ${answer.status}`, { cause: answer.error_message });
  // A missing height would count as sea level, which would make any field look like a cliff.
  if (!answer.results?.length || !answer.results.every(isMeasured))
    throw new Error('No elevation results returned from API');
  return answer.results;
}

/** `radius` is the distance between two points of the grid, in metres. */
export async function calculateSlopeForLocation(point: Coordinate, radius = DEFAULT_RADIUS): Promise<SlopeResult> {
  if (!hasPosition(point)) throw new Error('Invalid coordinates: latitude and longitude are required');
  if (Math.abs(point.latitude) > 90) throw new Error('Invalid latitude: must be between -90 and 90 degrees');
  if (Math.abs(point.longitude) > 180) throw new Error('Invalid longitude: must be between -180 and 180 degrees');
  if (radius <= 0 || radius > LARGEST_RADIUS) throw new Error('Invalid radius: must be between 1 and 10000 meters');

  return slopeOf(await elevationsAt(gridAround(point, radius)));
}

export const testElevationService = () => passes(elevationsAt([PROBE_POINT]), 'Elevation service test failed:');

export const slopeEstimator: Estimator<SlopeResult> = {
  estimate: calculateSlopeForLocation,
  failureLog: 'Error calculating slope:',
  messages: [
    ['elevation_quota_exceeded', 'OVER_QUERY_LIMIT'],
    ['elevation_access_denied', 'REQUEST_DENIED', 'API key not found', 'HTTP error'],
    ['elevation_network_failed', 'Unable to connect'],
  ],
  otherMessage: 'elevation_no_data',
};
