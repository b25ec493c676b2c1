import type { Coordinate } from '@/core/geometry';
import { coordinateOf, type GeocodingResult, reverseGeocode, searchNearby } from './api';
import { checkCoordinate, distanceMessages, kilometresBetween, PROBE_POINT } from './distance';
import { type Estimator, passes } from './estimator';

export interface SettlementDistanceResult {
  distanceKm: number;
  nearestSettlementLocation: Coordinate;
  settlementName: string | undefined;
  settlementType: string;
}

type Candidate = GeocodingResult;

const SEARCH_RADIUS = 50_000;
/** Two places count as the same if both their latitudes and their longitudes differ by less than this many degrees. */
const SAME_PLACE = 0.001;

const searchedTypes = ['locality', 'sublocality', 'political'];

const inhabitedTypes = [...searchedTypes, 'administrative_area_level_3', 'administrative_area_level_4', 'neighborhood'];

const areaTypes = [
  'locality',
  'sublocality',
  'administrative_area_level_3',
  'administrative_area_level_4',
  'administrative_area_level_2',
  'administrative_area_level_1',
  'neighborhood',
  'political',
];

/**
 * A place can have several types. It belongs to the first kind in this list whose `type` is among them. If two areas
 * are in the same spot, the one whose `priority` is the smaller number is kept.
 */
const kinds = [
  { type: 'locality', priority: 1, label: 'City/Town' },
  { type: 'sublocality', priority: 2, label: 'Village/Neighborhood' },
  { type: 'administrative_area_level_4', priority: 3, label: 'Village' },
  { type: 'administrative_area_level_3', priority: 4, label: 'District/Town' },
  { type: 'administrative_area_level_2', priority: 5, label: 'Province' },
  { type: 'administrative_area_level_1', priority: 6, label: 'Region' },
  { type: 'neighborhood', priority: 6, label: 'Neighborhood' },
  { type: 'political', priority: 6, label: 'Administrative Area' },
];

const kindOf = ({ types }: Candidate) =>
  kinds.find(({ type }) => types?.includes(type)) ?? { priority: 6, label: 'Settlement' };

function isSameSpot({ geometry: { location: a } }: Candidate, { geometry: { location: b } }: Candidate): boolean {
  return Math.abs(a.lat - b.lat) < SAME_PLACE && Math.abs(a.lng - b.lng) < SAME_PLACE;
}

/** Removes every place that has a twin earlier in the list, even if that twin is removed too. */
function withoutTwins<Place>(places: Place[], isTwin: (a: Place, b: Place) => boolean): Place[] {
  return places.filter((place, index) => !places.slice(0, index).some((earlier) => isTwin(earlier, place)));
}

/** A failed request counts as one that found nothing, because the other requests may still find a settlement. */
const noAnswer = () => null;

async function nearbyPlaces(point: Coordinate): Promise<Candidate[]> {
  const answers = await Promise.all(
    searchedTypes.map((type) => searchNearby(point, SEARCH_RADIUS, type).catch(noAnswer)),
  );
  const places = answers.flatMap((answer) => answer?.results ?? []);

  return withoutTwins(places, (a, b) => a.place_id === b.place_id || isSameSpot(a, b))
    .filter(({ types }) => types?.some((type) => inhabitedTypes.includes(type)))
    .map(({ geometry: { location }, types, vicinity, name }) => ({
      geometry: { location },
      types,
      formatted_address: vicinity || name,
    }));
}

async function administrativeAreas(point: Coordinate): Promise<Candidate[]> {
  const answer = await reverseGeocode(point, areaTypes);
  return [...(answer?.results ?? [])].sort((a, b) => kindOf(a).priority - kindOf(b).priority);
}

/** Finds the settlement that is nearest in a straight line, whatever kind of place it is. */
export async function calculateDistanceToNearestSettlement(point: Coordinate): Promise<SettlementDistanceResult> {
  checkCoordinate(point);
  const sources = [nearbyPlaces(point), administrativeAreas(point)].map((source) => source.catch(noAnswer));
  const candidates = (await Promise.all(sources)).flatMap((found) => found ?? []);

  const [nearest] = withoutTwins(candidates, isSameSpot)
    .map((candidate) => {
      const nearestSettlementLocation = coordinateOf(candidate.geometry.location);
      return {
        distanceKm: kilometresBetween(point, nearestSettlementLocation),
        nearestSettlementLocation,
        settlementName: candidate.formatted_address,
        settlementType: kindOf(candidate).label,
      };
    })
    .sort((a, b) => a.distanceKm - b.distanceKm);

  if (!nearest) throw new Error('ZERO_RESULTS: No settlements found near this location');
  return nearest;
}

export const testSettlementDistanceService = () =>
  passes(calculateDistanceToNearestSettlement(PROBE_POINT), 'Settlement distance service test failed:');

export const settlementEstimator: Estimator<SettlementDistanceResult> = {
  estimate: calculateDistanceToNearestSettlement,
  failureLog: 'Settlement distance calculation failed:',
  ...distanceMessages,
};
