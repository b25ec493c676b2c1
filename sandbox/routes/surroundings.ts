/*
 * Answers elevation, nearby-place and reverse geocoding queries from the sandbox's own geography.
 * The handlers check the key first, turn position texts into points with `pointOf`, and wrap their
 * results with `answerOf`. Reverse geocoding is exported as a function and not bound to a route
 * here.
 */
import { sandboxKeys } from '../appSettings';
import { addressLinesOf, ancestorAt, distance, Level, type Point, placeAt } from '../geography';
import { elevationAt, nearestRoad, villagesAround } from '../geography/terrain';
import { type Fields, get, refuse } from '../server';

export function checkMapKey(query: Fields): void {
  const keys: string[] = [sandboxKeys.mapAndroid, sandboxKeys.mapIos];
  if (!keys.includes(query.text('key'))) refuse(403, 'The provided API key is invalid.');
}

/** "40.98,29.03". */
function pointOf(text: string): Point {
  // Without a match both parts are undefined and become NaN, which fails the range comparison
  // below. So "abc" and "91,0" are refused by the same line, as is "40.98, 29.03" for its space.
  const [, latitude, longitude] = text.match(/^(-?\d+\.?\d*),(-?\d+\.?\d*)$/) ?? [];
  const point = { latitude: Number(latitude), longitude: Number(longitude) };
  const isOnEarth = Math.abs(point.latitude) <= 90 && Math.abs(point.longitude) <= 180;
  return isOnEarth ? point : refuse(400, `"${text}" is not a position.`);
}

const locationOf = ({ latitude, longitude }: Point) => ({ lat: latitude, lng: longitude });

const answerOf = <Result>(results: Result[]) => ({ status: results.length > 0 ? 'OK' : 'ZERO_RESULTS', results });

/**
 * The order, from the smallest region to the largest, is also the order of the regions in the
 * answer.
 */
const regionTypes = [
  [Level.District, 'neighborhood'],
  [Level.County, 'administrative_area_level_2'],
  [Level.City, 'administrative_area_level_1'],
] as const;

/** The road near a point and the regions around it, as far as they are of the wanted types. */
export function reverseGeocode(query: Fields) {
  checkMapKey(query);
  const point = pointOf(query.text('latlng'));
  const wanted = query.text('result_type').split('|');
  const road = nearestRoad(point);
  const district = placeAt(point, Level.District);

  // A level for which no place is found gives an empty array, which `flatMap` drops.
  const regions = regionTypes.flatMap(([level, type]) => {
    const place = ancestorAt(district, level);
    return place ? { name: addressLinesOf(place).join(', '), types: [type, 'political'], position: place.center } : [];
  });

  // The road goes first, then the regions. One wanted type is enough to keep a row:
  // "route|neighborhood" leaves the road and the district, while "political" leaves the regions
  // without the road.
  return answerOf(
    [{ name: `D${road.number}`, types: ['route'], position: road.position }, ...regions]
      .filter(({ types }) => types.some((type) => wanted.includes(type)))
      .map(({ name, types, position }) => ({
        formatted_address: name,
        types,
        geometry: { location: locationOf(position) },
      })),
  );
}

export const surroundingsRoutes = [
  get('mapPlatformUrl', '/maps/api/elevation/json', ({ query }) => {
    checkMapKey(query);
    // Several positions are parted by "|". A single malformed one refuses the whole request.
    const points = query.text('locations').split('|').map(pointOf);
    return answerOf(points.map((point) => ({ elevation: elevationAt(point), location: locationOf(point) })));
  }),

  get('mapPlatformUrl', '/maps/api/place/nearbysearch/json', ({ query }) => {
    checkMapKey(query);
    const point = pointOf(query.text('location'));
    const [radius, type] = [query.number('radius'), query.text('type')];

    // The type filter has to follow the mapping, because `types` is built there. A village exactly
    // at the radius still counts.
    return answerOf(
      villagesAround(point)
        .filter(({ position }) => distance(point, position) <= radius)
        .map(({ id, name, isTown, position }) => ({
          place_id: id,
          name,
          vicinity: name,
          types: [isTown ? 'locality' : 'sublocality', 'political'],
          geometry: { location: locationOf(position) },
        }))
        .filter(({ types }) => types.includes(type)),
    );
  }),
];
