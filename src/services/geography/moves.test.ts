/*
 * Runs the moves end to end against a sandboxed geography service, with a plain object standing in
 * for the app's map. A test makes one or more maps, awaits moves on them, and then compares what
 * the moves left behind: the trail, the polygons, the loading history, the stored trail, the cache
 * files and the requests sent. Moves within a test share storage and files, so their order decides
 * whether a level comes from the service or from a file. Faults and special answers are set on the
 * sandbox just before the move that should meet them.
 */
import { samplePlace, samplePoints, unservedPoints } from '@sandbox/geography/samplePlaces';
import { encrypted } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { waitFor } from '@testing-library/react-native';
import type { PolygonRecord } from '@/core/geometry';
import { languageList } from '@/core/options';
import { Countries, Currencies, Levels } from '@/core/reference';
import { getStorageItem, removeAllCache } from '@/core/storage';
import { files as dictionaries, Languages } from '@/locales';
import { files } from '@/platform/files';
import { simulator } from '@/platform/simulator';
import { drillDown, goBack, goToCrumb } from './alongTrail';
import { goToCity, goToCountry, goToDistrict, goToLevel, goToPoint, goToWorld } from './goTo';
import type { MapHandle } from './mapHandle';
import { polygonCacheDirectory } from './polygonCachePath';

const GEO = '/geo/map';
const { kadikoy } = samplePoints;
const ids = {
  countryId: Countries.Turkey,
  cityId: 34,
  countyId: samplePlace('kadikoy', Levels.County).id,
  districtId: samplePlace('kadikoy').id,
};

/**
 * Adds to the handle what the setters receive, so that a test can read it back.
 */
interface TestMap extends MapHandle {
  polygons: PolygonRecord[];
  cityPolygon: PolygonRecord[];
  /**
   * Holds each value passed to setPolygonsLoaded, in order. One completed load adds false and then
   * true.
   */
  loadedHistory: boolean[];
}

/**
 * The setters write to the `map` they close over, so a later move on it starts from the trail that
 * the earlier one left. A spread copy of the map keeps these setters and therefore still updates
 * the original.
 */
function createMap({ withBlocks = false } = {}): TestMap {
  const map: TestMap = {
    t: dictionaries[Languages.En],
    language: languageList[0],
    withBlocks,
    breadcrumbs: [],
    polygons: [],
    cityPolygon: [],
    loadedHistory: [],
    setBreadcrumbs: (breadcrumbs) => Object.assign(map, { breadcrumbs }),
    setPolygons: (polygons) => Object.assign(map, { polygons }),
    setCityPolygon: (cityPolygon) => Object.assign(map, { cityPolygon }),
    setPolygonsLoaded: (loaded) => map.loadedHistory.push(loaded),
    setCurrency: jest.fn(),
    // Searches the trail at the time of the call, as the handle requires, so an address that
    // arrives late meets the current point.
    shownPoint: () => map.breadcrumbs.find(({ level }) => level === Levels.Point),
    beginMove: () => () => true,
  };
  return map;
}

const labelsOf = (map: TestMap) => map.breadcrumbs.map(({ label }) => label);
const levelsOf = (map: TestMap) => map.breadcrumbs.map(({ level }) => level);
/**
 * With nothing stored, the text 'null' parses to null, which tests can tell apart from an empty
 * trail.
 */
const storedTrail = async () => JSON.parse((await getStorageItem('breadcrumbs')) ?? 'null');
/**
 * A level that is read from its file adds no entry here, which is how the tests prove that the
 * cache was used.
 */
const queries = () =>
  sandbox()
    .requestsTo(GEO)
    .map(({ query }) => query);

async function cachedFiles() {
  // The directory does not exist until something has been cached, so a failed listing counts as no
  // files.
  const entries = await files.list(polygonCacheDirectory()).catch(() => []);
  return entries.map(({ name }) => name).sort();
}

/**
 * Finds a region by its `original` name and gives 0 when the map shows none of that name.
 */
function regionNamed(map: TestMap, name: string) {
  return map.polygons.find(({ original }) => original === name)?.id ?? 0;
}

let logged: jest.SpyInstance;
beforeEach(() => {
  // spyOn returns the existing spy if console.error is already spied on, with its earlier calls.
  // Without mockClear, `logged.mock.calls[0]` could belong to a previous test.
  logged = jest
    .spyOn(console, 'error')
    .mockImplementation(() => {})
    .mockClear();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

test('a city is asked for once; after a restart a nearby point finds its file', async () => {
  const options = { withCurrency: true };
  const first = createMap();
  await goToCity(first, kadikoy, options);
  // Stands for the restart: stored values go, but polygon files stay.
  await removeAllCache();
  const second = createMap();
  // 40.98751 rounds to 40.9875 at four decimals, so both points lead to the same file name.
  await goToCity(second, { ...kadikoy, latitude: kadikoy.latitude + 0.00001 }, options);

  expect(queries()).toEqual([{ Lat: '40.9875', Long: '29.0365', Level: '1', subGeometries: 'true' }]);
  expect(await cachedFiles()).toEqual(['1_city_coord_40.9875_29.0365.json']);
  for (const map of [first, second]) {
    expect(labelsOf(map)).toEqual(['World', map.t.locale.Turkiye, 'İstanbul']);
    expect(regionNamed(map, 'Kadıköy')).toBe(ids.countyId);
    // Compares identity: at city level both setters get the same array.
    expect(map.cityPolygon).toBe(map.polygons);
    expect(map.setCurrency).toHaveBeenCalledWith(expect.objectContaining({ value: Currencies.Try }));
    expect(map.loadedHistory).toEqual([false, true]);
  }
  expect(await storedTrail()).toEqual(second.breadcrumbs);
});

test('a signed-in user drills from the world to a parcel, and no further', async () => {
  const map = createMap({ withBlocks: true });
  await goToWorld(map);
  for (const name of ['Türkiye', 'İstanbul', 'Kadıköy', 'Caferağa', '104', '2']) {
    // The id goes in as text here and as a number in other tests, since a tapped polygon may give
    // either.
    await drillDown(map, String(regionNamed(map, name)));
  }

  expect(labelsOf(map).slice(2)).toEqual(['İstanbul', 'Kadıköy', 'Caferağa', '104', '2']);
  expect(levelsOf(map)).toEqual([10, 9, 1, 2, 6, 7, 8]);
  // The city's regions stay available while the map itself is down at a parcel.
  expect(map.cityPolygon.map(({ original }) => original)).toContain('Kadıköy');
  // The level after Parcel is Point, which ends the drill-down.
  expect(await drillDown(map, regionNamed(map, '2'))).toBe('nowhere');
  // Going to the last crumb loads its regions again. The app does this when the map has lost them.
  const [parcel] = map.breadcrumbs.slice(-1);
  expect(parcel && (await goToCrumb(map, parcel))).toBe('arrived');

  // Moves by ids and by crumb share the files of the drill-down.
  await removeAllCache();
  await goToLevel(map, ids, Levels.District);
  await goToCrumb(map, { id: 34, level: Levels.City, label: '' });
  await goToCountry(map, Countries.Turkey);
  // Seven levels from world to parcel took one request each. The moves after them added none,
  // although the stored values had been removed.
  expect(queries()).toHaveLength(7);
  expect(levelsOf(map)).toEqual([10, 9]);
});

test('a tap at a district that was read for a visitor shows its blocks once they have signed in', async () => {
  const map = createMap();
  await goToLevel(map, ids, Levels.District);
  const district = map.polygons[0]?.id ?? 0;
  // The copy has the visitor's trail but the rights of a signed-in user. Its setters still write
  // to `map`, so the result is read there.
  await drillDown({ ...map, withBlocks: true }, district);
  expect(map.polygons.map(({ original }) => original)).toContain('104');
});

test('outside Turkey the drill-down ends at a district even for a signed-in user', async () => {
  const map = createMap({ withBlocks: true });
  const [city, county] = [samplePlace('madrid', Levels.City), samplePlace('madrid', Levels.County)];
  // Spain is not Turkey, so the level below the county is District in spite of `withBlocks`.
  await goToLevel(map, { countryId: Countries.Spain, cityId: city.id, countyId: county.id }, Levels.County);
  await drillDown(map, regionNamed(map, 'Centro'));
  await drillDown(map, regionNamed(map, 'Centro'));
  // The county and the district took one request each; the second tap on Centro sent nothing.
  expect([levelsOf(map).at(-1), queries().length]).toEqual([Levels.District, 2]);
});

// The last row shows that the request and the trail can differ: BlockDistrict is asked for as 6,
// but without blocks the trail ends at District, 3.
test.each([
  [Levels.County, false, '2', [10, 9, 1, 2]],
  [Levels.District, true, '6', [10, 9, 1, 2, 6]],
  [Levels.BlockDistrict, false, '6', [10, 9, 1, 2, 3]],
])('level %d by ids, with blocks %s, is asked as %s', async (level, withBlocks, asked, levels) => {
  // The map is given the opposite setting, so the expected result can only come from the option of
  // the move.
  const map = createMap({ withBlocks: !withBlocks });
  await goToLevel(map, ids, level, { withBlocks });
  expect([queries()[0]?.level, levelsOf(map)]).toEqual([asked, levels]);
});

test('a country that the app has no name for keeps its own', async () => {
  const map = createMap();
  await goToWorld(map);
  // Takes a country whose id lies above Portugal's as one without a translated name.
  const other = map.polygons.find(({ id }) => Number(id) > Countries.Portugal);
  await goToCountry(map, Number(other?.id));
  expect(labelsOf(map)).toEqual(['World', other?.original]);
});

test('a move that lacks its place touches nothing', async () => {
  const map = createMap();
  const moved = await Promise.all([
    goToCity(map, { latitude: 0, longitude: 29 }),
    goToCountry(map, undefined),
    goToLevel(map, {}, Levels.World),
    goToLevel(map, ids, Levels.Point),
    goToPoint(map, undefined),
    goBack(map),
  ]);
  // One 'nowhere' in the set means that all six moves ended so. The empty history shows that none
  // of them even began loading.
  expect([new Set(moved), map.loadedHistory, queries()]).toEqual([new Set(['nowhere']), [], []]);
});

describe('the world', () => {
  test('can be shown without replacing the stored position, also from its file', async () => {
    await goToWorld(createMap(), { doNotStore: true });
    // The second map finds the file that the first one left, so `doNotStore` is tried with both
    // sources. It holds back the stored trail only, not the file.
    await goToWorld(createMap(), { doNotStore: true });
    expect([await storedTrail(), await cachedFiles()]).toEqual([null, ['10_world.json']]);
  });

  test('is asked for again after an answer without features', async () => {
    const map = createMap();
    // Only the first request gets the empty answer. As no file is kept for it, the second move
    // asks again and arrives.
    sandbox().answer(GEO, encrypted({ features: [] }), { times: 1 });
    expect([await goToWorld(map), map.breadcrumbs, await cachedFiles()]).toEqual(['nowhere', [], []]);
    expect(await goToWorld(map)).toBe('arrived');
  });
});

// The last column is the first argument of the first console.error call, or undefined where
// nothing may be logged.
test.each([
  ['an error status', 500, 'failed', 'Network error in goToDistrict:'],
  ['a gateway time-out', 504, 'failed', undefined],
  ['an answer that does not decrypt', { status: 200, body: 'AAAA' }, 'failed', 'Error during goToDistrict decryption:'],
  ['an unknown place', { status: 200, body: encrypted([]) }, 'nowhere', undefined],
])('after %s the map keeps its level and counts as loaded', async (_, fault, outcome, line) => {
  const map = createMap();
  await goToCity(map, kadikoy);
  // The setters replace these fields and do not change the arrays, so the two constants keep the
  // state before the failing move.
  const { breadcrumbs, polygons } = map;
  sandbox().fail(GEO, fault);

  expect(await goToDistrict(map, kadikoy)).toBe(outcome);
  expect(map).toMatchObject({ breadcrumbs, polygons, loadedHistory: [false, true, false, true] });
  expect(await storedTrail()).toEqual(breadcrumbs);
  expect(logged.mock.calls[0]?.[0]).toBe(line);
});

test('a place is named by any region that names it, and gets no file when none does', async () => {
  const geometry = { type: 'Polygon', coordinates: [[[29, 41]]] };
  const bare = { id: 7, geometry, properties: null };
  const named = { id: 8, geometry, properties: { CountryId: 1, CityId: 34, City: 'İstanbul' } };
  const map = createMap();

  sandbox().answer(GEO, encrypted({ features: [bare] }), { times: 1 });
  // A region without properties can be shown but names no place, so the move arrives and writes no
  // file.
  expect([await goToCity(map, kadikoy), await cachedFiles()]).toEqual(['arrived', []]);

  sandbox().answer(GEO, encrypted({ features: [bare, named] }));
  await goToLevel(map, ids, Levels.City);
  // The naming region comes second in the answer, so the crumb can't have been read from the first
  // one alone.
  expect(map.breadcrumbs.at(-1)).toEqual({ id: 34, label: 'İstanbul', level: Levels.City });
});

test('a level is shown although the device is too full to keep it', async () => {
  simulator.write('disk', { freeSpace: 10 });
  expect(await goToCity(createMap(), kadikoy)).toBe('arrived');
  expect(logged).toHaveBeenCalledWith(
    'Failed to write map cache: device_storage_full',
    expect.stringContaining('1_city'),
  );
});

describe('going up', () => {
  test("from a city whose id is also its country's shows that city", async () => {
    const map = createMap();
    // Country and city both have id 1. A search of the trail by id alone would stop at the
    // country.
    await goToLevel(map, { countryId: 1, cityId: 1 }, Levels.City);
    await drillDown(map, map.polygons[0]?.id ?? 0);

    await goBack(map);
    expect(labelsOf(map).at(-1)).toBe('Adana');
    expect(map.cityPolygon).toBe(map.polygons);
    await goBack(map);
    expect(levelsOf(map)).toEqual([10, 9]);
  });

  test('to a level that the service does not find cuts the trail and leaves the rest', async () => {
    const map = createMap();
    await goToLevel(map, ids, Levels.County);
    const { breadcrumbs, polygons } = map;
    // Only the county was loaded, so there is no city file and going back has to ask the service.
    sandbox().answer(GEO, encrypted([]));
    await goBack(map);
    // The shown trail loses its county, while the polygons and the stored trail remain those of
    // the county.
    expect([levelsOf(map), map.polygons, await storedTrail()]).toEqual([[10, 9, 1], polygons, breadcrumbs]);
  });

  test('by a crumb whose request fails keeps the trail and the polygons', async () => {
    const map = createMap();
    await goToLevel(map, ids, Levels.County);
    const { polygons } = map;
    sandbox().fail(GEO, 500);
    expect(await goToCrumb(map, { id: 34, level: Levels.City, label: '' })).toBe('failed');
    // Unlike a level that is not found, a failed request leaves the trail uncut.
    expect([levelsOf(map), map.polygons]).toEqual([[10, 9, 1, 2], polygons]);
  });
});

describe('a point', () => {
  test('shows without waiting for its address, whose label leaves out the places above it but no part of its street', async () => {
    const map = createMap({ withBlocks: true });
    const GeoObject = {
      name: 'Kadıköy Caddesi, 5',
      description: `Caferağa Mah., Kadıköy, İstanbul, ${map.t.locale.Turkiye}`,
    };
    sandbox().answer('/1.x', { response: { GeoObjectCollection: { featureMember: [{ GeoObject }] } } });
    // The delay holds the address back until goToPoint has returned. Without it, the crumb might
    // already have its name at the first check.
    sandbox().fail('/1.x', { delay: 300 });
    await goToPoint(map, kadikoy);

    expect(levelsOf(map)).toEqual([10, 9, 1, 2, 6, 0]);
    expect(map.breadcrumbs.at(-1)).toEqual({ id: 0, level: 0, label: '', coordinate: kadikoy });
    await waitFor(() => expect(map.breadcrumbs.at(-1)?.name).toBeDefined());
    // Only whole parts between commas are compared with the crumbs above: 'Kadıköy' is dropped,
    // 'Kadıköy Caddesi' is not.
    expect(map.breadcrumbs.at(-1)).toEqual({
      id: 0,
      level: 0,
      label: 'Kadıköy Caddesi 5',
      name: 'Kadıköy Caddesi 5',
      coordinate: kadikoy,
    });
    expect([await storedTrail(), await cachedFiles()]).toEqual([map.breadcrumbs, []]);
  });

  test('without a region of its own shows its district, and nothing while it can not be asked about', async () => {
    const map = createMap();
    sandbox().fail(GEO, 502, { times: 1 });
    expect([await goToPoint(map, kadikoy), map.breadcrumbs, map.loadedHistory]).toEqual(['failed', [], [false, true]]);

    // Only the request for the point itself is answered without features; the one for its district
    // gets the sandbox's usual answer.
    sandbox().answer(GEO, encrypted({ features: [] }), { times: 1 });
    await goToPoint(map, kadikoy);
    expect(levelsOf(map)).toEqual([10, 9, 1, 2, 3]);
  });

  test('at sea moves nothing', async () => {
    const map = createMap();
    expect([await goToPoint(map, unservedPoints.blackSea), map.breadcrumbs, map.loadedHistory.at(-1)]).toEqual([
      'nowhere',
      [],
      true,
    ]);
  });
});
