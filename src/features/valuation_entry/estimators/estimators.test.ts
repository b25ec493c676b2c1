import type { Fault } from '@sandbox/server/faults';
import { sandbox } from '@testing/sandbox';
import { files, Languages, type TextKey } from '@/locales';
import { type Estimator, getTranslatedError } from './estimator';
import { estimateDistanceToNearestRoad, roadEstimator } from './road';
import { calculateDistanceToNearestSettlement, settlementEstimator } from './settlement';
import { calculateSlopeForLocation, slopeCategoryOf, slopeEstimator } from './slope';

const ELEVATION = '/maps/api/elevation/json';
const GEOCODER = '/maps/api/geocode/json';
const NEARBY = '/maps/api/place/nearbysearch/json';

const point = { latitude: 60, longitude: 30 };

describe('the slope', () => {
  // 100 m apart: at this latitude a degree of longitude is half as long as one of latitude.
  const step = 100 / 111_000;
  const grid = [-1, 0, 1].flatMap((row) =>
    [-1, 0, 1].map((column) => ({ lat: 60 + row * step, lng: 30 + 2 * column * step })),
  );

  test('is sampled on a grid from the south-west, without the headers of the app', async () => {
    await calculateSlopeForLocation(point);

    const [request] = sandbox().requestsTo(ELEVATION);
    const sampled = request?.query.locations?.split(/[|,]/).map(Number);
    expect(sampled).toEqual(grid.flatMap(({ lat, lng }) => [expect.closeTo(lat, 9), expect.closeTo(lng, 9)]));
    expect(request?.headers).not.toHaveProperty('origin');
  });

  test.each([
    ['level ground', [100, 100, 100, 100, 100, 100, 100, 100, 100], 0, 100, 0],
    ['a rise to the east', [100, 100, 100, 100, 100, 109, 100, 100, 100], 9, 101, 9],
    ['a drop in a corner', [82, 100, 100, 100, 100, 100, 100, 100, 100], 12.73, 98, 18],
    ['a diagonal slope, by its range', [91, 100, 100, 100, 100, 100, 100, 100, 109], 9, 100, 18],
  ])('of %s', async (_, heights, percentage, averageElevation, elevationRange) => {
    const results = grid.map((location, index) => ({ location, elevation: heights[index] }));
    sandbox().answer(ELEVATION, { status: 'OK', results });

    const slopePercentage = expect.closeTo(percentage);
    expect(await calculateSlopeForLocation(point)).toMatchObject({ slopePercentage, averageElevation, elevationRange });
  });

  test('is not worked out over a missing height', async () => {
    const results = grid.map((location, index) => ({ location, elevation: index === 0 ? null : 900 }));
    sandbox().answer(ELEVATION, { status: 'OK', results });
    await expect(calculateSlopeForLocation(point)).rejects.toThrow('No elevation results');
  });

  test('falls into three classes', () => {
    expect([3, 3.01, 15, 15.01].map(slopeCategoryOf)).toEqual([1, 2, 2, 3]);
  });
});

/** A place that lies `north` degrees to the north of `point`. */
const place = (name: string, north: number, ...types: string[]) => ({
  place_id: name,
  name,
  formatted_address: name,
  types,
  geometry: { location: { lat: 60 + north, lng: 30 } },
});

test('the road is the first that the service names', async () => {
  sandbox().answer(GEOCODER, { status: 'OK', results: [place('Far', 1), place('Near', 0)] });
  expect((await estimateDistanceToNearestRoad(point)).distanceKm).toBeCloseTo(111.19);
});

test.each([
  ['the nearer of any kind', [place('Town', 0.02, 'locality')], [place('Quarter', 0.01, 'neighborhood')], 'Quarter'],
  ['never a business', [place('Inn', 0, 'lodging'), place('Town', 0.02, 'locality')], [], 'Town'],
  ['the place before an area in its spot', [place('Town', 0.02, 'locality')], [place('Area', 0.0195)], 'Town'],
  [
    'the town of two areas in one spot',
    [],
    [place('Area', 0.0195, 'political'), place('Town', 0.02, 'locality')],
    'Town',
  ],
  ['an area when the search for places is down', 500, [place('Area', 1, 'political')], 'Area'],
])('the settlement is %s', async (_, places, areas, name) => {
  sandbox().fail(NEARBY, typeof places === 'number' ? places : { status: 200, body: { results: places } });
  sandbox().answer(GEOCODER, { results: areas });
  expect((await calculateDistanceToNearestSettlement(point)).settlementName).toBe(name);
});

describe('a failure', () => {
  const t = files[Languages.En];
  const estimators = { slope: slopeEstimator, road: roadEstimator, settlement: settlementEstimator };
  const says = (status: string, ...results: object[]): Fault => ({ status: 200, body: { status, results } });
  const messageOf = (estimator: Estimator<unknown>, at = point) =>
    estimator.estimate(at).catch((error) => getTranslatedError(estimator, error, t));
  const sample = { elevation: 1, location: { lat: 60, lng: 30 } };

  test.each<[keyof typeof estimators, Fault, TextKey]>([
    ['slope', says('OVER_QUERY_LIMIT'), 'elevation_quota_exceeded'],
    ['slope', says('REQUEST_DENIED'), 'elevation_access_denied'],
    ['slope', 429, 'elevation_access_denied'],
    ['slope', 'drop', 'elevation_network_failed'],
    ['slope', says('OK', sample, sample), 'elevation_no_data'],
    ['road', 403, 'distance_service_error'],
    ['road', 500, 'distance_service_error'],
    ['road', says('REQUEST_DENIED', place('Road', 0)), 'distance_service_error'],
    ['road', says('REQUEST_DENIED'), 'distance_no_data'],
    ['road', 'drop', 'elevation_network_failed'],
    ['road', 'garbage', 'distance_generic_error'],
    ['settlement', 'drop', 'distance_no_data'],
  ])('of the %s with %j reads as %s', async (name, fault, message) => {
    for (const path of [ELEVATION, GEOCODER, NEARBY]) sandbox().fail(path, fault);
    expect(await messageOf(estimators[name])).toBe(t.locale[message]);
  });

  test.each([0, 95, Number.NaN])('comes before any request for the latitude %d', async (latitude) => {
    const messages = await Promise.all(Object.values(estimators).map((one) => messageOf(one, { ...point, latitude })));
    expect(messages).toEqual([t.locale.elevation_no_data, t.locale.distance_no_data, t.locale.distance_no_data]);
    expect(sandbox().requestsTo(/json/)).toEqual([]);
  });
});
