import { Levels } from '@/core/reference';
import { type Area, widen } from './widening';

const place = {
  ...{ CountryId: 1, CityId: 34, CountyId: 5, DistrictId: 6 },
  ...{ Country: 'Türkiye', City: 'İstanbul', County: 'Kadıköy', District: 'Moda' },
};
const { signal } = new AbortController();

/** Returns a mocked request. Its first call returns `counts[0]` rows, the second `counts[1]`, and so on. */
function service(counts: (number | 'fails')[]) {
  return jest.fn(async (_area: Area) => {
    const count = counts.shift() ?? 0;
    if (count === 'fails') throw new Error('Refused');
    return Array.from({ length: count }, (_, row) => row);
  });
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation(() => {}));

test.each<[string, number, (number | 'fails')[], number, Levels, string]>([
  ['a full district', 4, [4], 4, Levels.District, 'Kadıköy/Moda'],
  ['too few in the district', 4, [2, 7], 7, Levels.County, 'İstanbul/Kadıköy'],
  ['the same where one is enough', 1, [2, 7], 2, Levels.District, 'Kadıköy/Moda'],
  ['a failure on the way', 1, [0, 'fails', 3], 3, Levels.City, 'Türkiye/İstanbul'],
  ['rows only in the country', 1, [0, 0, 0, 4], 4, Levels.Country, 'Türkiye'],
  ['nothing better anywhere', 4, [2, 'fails', 0, 'fails', 0], 2, Levels.World, ''],
  ['nothing anywhere', 1, [], 0, Levels.World, ''],
])('%s', async (_, enough, counts, rowCount, queryLevel, displayLevel) => {
  const found = await widen(place, service(counts), { enough, signal });
  expect([found?.rows.length, found?.queryLevel, found?.displayLevel]).toEqual([rowCount, queryLevel, displayLevel]);
});

test.each<[(number | 'fails')[]]>([[['fails', 7]], [[0, 'fails']]])('the answers %j are a failure', async (counts) => {
  expect(await widen(place, service(counts), { enough: 1, signal })).toBeNull();
});

test('each step leaves out one more id, from the last that is known; without a place only the world is asked', async () => {
  const ask = service([]);
  await widen(place, ask, { enough: 1, signal });
  await widen({ CountryId: 1, CityId: 34, CountyId: undefined }, ask, { enough: 1, signal });
  await widen(undefined, ask, { enough: 1, signal });

  expect(ask.mock.calls.flat()).toEqual([
    { Level: Levels.District, CountryId: 1, CityId: 34, CountyId: 5, DistrictId: 6 },
    { Level: Levels.County, CountryId: 1, CityId: 34, CountyId: 5 },
    { Level: Levels.City, CountryId: 1, CityId: 34 },
    { Level: Levels.Country, CountryId: 1 },
    { Level: Levels.World },
    { Level: Levels.City, CountryId: 1, CityId: 34 },
    { Level: Levels.Country, CountryId: 1 },
    { Level: Levels.World },
    { Level: Levels.World },
  ]);
});

test('a superseded search widens no further', async () => {
  const ask = service([]);
  const controller = new AbortController();
  const search = widen(place, ask, { enough: 1, signal: controller.signal });
  controller.abort();
  await search;
  expect(ask).toHaveBeenCalledTimes(1);
});
