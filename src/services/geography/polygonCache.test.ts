/*
 * Checks the polygon cache on a simulated file system: how a key becomes a file name, which files
 * are accepted, and what happens when files are cleared or the file system fails. Tests write to
 * one world file, and the simulator is reset before each of them.
 */
import { Levels } from '@/core/reference';
import { files } from '@/platform/files';
import { simulator } from '@/platform/simulator';
import {
  clearPolygonCache,
  ensurePolygonCacheDirExists,
  getPolygonCacheSize,
  readMapCache,
  writeMapCache,
} from './polygonCache';
import { getPolygonCachePath, type PolygonCacheKey } from './polygonCachePath';

const directory = `${files.cacheDirectory}/map_polygon_cache/`;
const path = `${directory}10_world.json`;
/**
 * The crumbs have a level and nothing else, since the check for repeated levels reads no other
 * field.
 */
const fileWith = (...levels: Levels[]) =>
  JSON.stringify({ polygons: [], breadcrumbs: levels.map((level) => ({ level })) });

beforeEach(() => {
  simulator.reset();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

// Coordinates are cut to four decimals, with zeros added: -8.61 becomes -8.6100. Slashes and
// spaces in an id turn into underscores, so it can't lead out of the directory.
test.each<[PolygonCacheKey, string | undefined]>([
  [{ level: Levels.World, id: 0 }, '10_world.json'],
  [{ level: Levels.Country, id: 1, countryId: 1 }, '9_country_1.json'],
  [{ level: Levels.City, id: 34 }, '1_city_id_34.json'],
  [{ level: Levels.City, id: 34, countryId: 1 }, '1_country_1_city_id_34.json'],
  [{ level: Levels.City, lat: 41.015137, lng: 28.97953 }, '1_city_coord_41.0151_28.9795.json'],
  [
    { level: Levels.BlockDistrict, countryId: 3, lat: 41.15, lng: -8.61 },
    '6_country_3_blockdistrict_coord_41.1500_-8.6100.json',
  ],
  [{ level: Levels.County, id: '../../x y' }, '2_county_id_.._.._x_y.json'],
  [{ level: Levels.City, countryId: 1 }, undefined],
  [{ level: Levels.Point, lat: 41, lng: 29 }, undefined],
  [{ id: 34 }, undefined],
])('%j is kept as %s', (key, name) => {
  expect(getPolygonCachePath(key)).toBe(name && directory + name);
});

// Only Point may repeat. A list and null parse but have no polygons, while half a text makes
// JSON.parse throw.
test.each([
  ['two points', fileWith(Levels.World, Levels.Point, Levels.Point), true],
  ['two counties', fileWith(Levels.World, Levels.County, Levels.County), false],
  ['two worlds', fileWith(Levels.World, Levels.World), false],
  ['no polygons', '{"breadcrumbs":[]}', false],
  ['a list', '[]', false],
  ['null', 'null', false],
  ['half its text', '{"polygons":[', false],
])('a file with %s is read and kept: %s', async (_, text, isValid) => {
  await ensurePolygonCacheDirExists();
  await files.write(path, text);
  // The read has to come first, because it is what deletes an unusable file.
  expect([(await readMapCache(path)) !== undefined, await files.exists(path)]).toEqual([isValid, isValid]);
});

test('a cleared cache is empty and fills again', async () => {
  await writeMapCache(path, [], []);
  expect(await clearPolygonCache()).toBe(true);
  expect(await getPolygonCacheSize()).toBe('0 Bytes');

  await writeMapCache(path, [], []);
  // The text {"polygons":[],"breadcrumbs":[]} has 32 characters of one byte each.
  expect(await getPolygonCacheSize()).toBe('32 Bytes');
});

test('a failing file system is never thrown at the caller', async () => {
  simulator.fail('files');
  const results = [writeMapCache(path, [], []), readMapCache(path), getPolygonCacheSize(), clearPolygonCache()];
  // Clearing reports its failure as false; the other three give undefined.
  expect(await Promise.all(results)).toEqual([undefined, undefined, undefined, false]);
});
