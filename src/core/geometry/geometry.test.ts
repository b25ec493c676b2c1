import { files, Languages } from '@/locales';
import { Levels } from '../reference';
import { boundsOfPolygons } from './bounds';
import { geoMapToBreadcrumbId, geoMapToBreadcrumbLabel } from './breadcrumbs';
import type { GeoFeature, Geometry, Ring } from './geoJson';
import { blockParcelToPolygons, geoMapToPolygons } from './polygons';

const outer: Ring = [
  [-9, -1],
  [-5, -1],
  [-5, -4],
];
const hole: Ring = [[-6, -2]];
const polygon: Geometry = { type: 'Polygon', coordinates: [outer, hole] };
const multiPolygon: Geometry = { type: 'MultiPolygon', coordinates: [[outer, hole], [outer]] };

const properties = { CountryId: 1, CityId: 34, CountyId: 451, City: 'İstanbul', description: 'Kadıköy' };
const feature = (geometry: Geometry | null): GeoFeature => ({ id: 451, geometry, properties });
const pointCounts = (polygons: { coordinates: unknown[] }[]) => polygons.map(({ coordinates }) => coordinates.length);

test('a region is its outer ring, latitude and longitude the right way round', () => {
  expect(geoMapToPolygons({ features: [feature(polygon)] })).toEqual([
    {
      id: 451,
      uniqueId: '134451000',
      original: 'Kadıköy',
      label: 'Kadıköy',
      coordinates: outer.map(([longitude, latitude]) => ({ latitude, longitude })),
    },
  ]);
});

test.each<[string, Geometry | null, number[]]>([
  ['a multi-polygon gives one outline for each member', multiPolygon, [3, 3]],
  [
    'a collection drops its lines and joins the rings of a polygon',
    { type: 'GeometryCollection', geometries: [{ type: 'LineString', coordinates: outer }, polygon] },
    [4],
  ],
  ['a feature without geometry gives none', null, []],
])('%s', (_, geometry, counts) => {
  expect(pointCounts(geoMapToPolygons({ features: [feature(geometry)] }))).toEqual(counts);
});

test('a malformed feature does not take the level with it', () => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  const broken = JSON.parse('{"id":1,"geometry":{"type":"Polygon","coordinates":[[null]]}}');
  expect(geoMapToPolygons({ features: [broken, feature(polygon)] })).toHaveLength(1);
  expect(logged).toHaveBeenCalledTimes(1);
});

test('a parcel is one outline through all of its rings', () => {
  const outlineOf = (geometry?: Geometry) =>
    pointCounts(blockParcelToPolygons({ geometry, properties: { parselId: 7 } }));
  expect([outlineOf(polygon), outlineOf(multiPolygon), outlineOf()]).toEqual([[4], [7], []]);
});

test('bounds hold south of the equator and west of Greenwich', () => {
  expect(boundsOfPolygons(geoMapToPolygons({ features: [feature(polygon)] }))).toEqual({
    north: -1,
    south: -4,
    east: -5,
    west: -9,
  });
  expect(boundsOfPolygons([{ coordinates: [] }])).toBeUndefined();
});

test('crumbs name the three home countries in the language of the app, and other places as the service does', () => {
  const t = files[Languages.En];
  const labelOf = (level: Levels, place = {}) =>
    geoMapToBreadcrumbLabel({ features: [{ ...feature(polygon), properties: { ...properties, ...place } }] }, level, t);

  expect(labelOf(Levels.Country, { CountryId: 2, Country: 'España' })).toBe('Spain');
  expect(labelOf(Levels.Country, { CountryId: 49, Country: 'Deutschland' })).toBe('Deutschland');
  expect(labelOf(Levels.City)).toBe('İstanbul');
  expect(geoMapToBreadcrumbId({ features: [{ id: 0 }, feature(polygon)] }, Levels.County)).toBe(451);
});
