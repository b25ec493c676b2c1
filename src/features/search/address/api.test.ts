import { sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { languageList } from '@/core/options';
import { Countries } from '@/core/reference';
import { removeAllCache, setStorageItem, TOKEN_KEY } from '@/core/storage';
import { type AddressQuery, searchAddress } from './api';
import { searchBbox } from './searchArea';

const show = jest.fn();

const search = (text: string, query: Partial<AddressQuery> = {}) =>
  searchAddress(
    {
      text,
      language: languageList[0],
      countryId: Countries.Turkey,
      bbox: searchBbox([]),
      userId: undefined,
      ...query,
    },
    show,
  );

test('places come before agents, and those before at most two of the own valuations', async () => {
  await setStorageItem(TOKEN_KEY, JSON.stringify(sandbox().signIn(sampleAccounts.owner)));
  const Properties = [1, 2, 3].map((Id) => ({ Id, CityName: 'İstanbul' }));
  sandbox().answer('/tasinmazliste', { Properties });

  const { results } = await search('Caferağa', { userId: sampleAccounts.owner.id });
  expect(results[0]).toMatchObject({ type: 'district', name: 'Caferağa Mah., Kadıköy, İstanbul' });
  expect(results.slice(-3)).toMatchObject([
    { type: 'advisor', name: expect.stringContaining('Selin Karaca, Moda Gayrimenkul, '), id: sampleAccounts.agent.id },
    { type: 'immovable', name: 'İstanbul', id: 1 },
    { type: 'immovable', id: 2 },
  ]);
});

test('outside Turkey each suggestion is looked up for its position, once a day', async () => {
  const spain = { countryId: Countries.Spain };
  const [first] = (await search('Getafe', spain)).results;
  await search('Getafe', spain);

  expect(first).toMatchObject({ type: 'county', name: 'Getafe, Madrid, España', latitude: expect.closeTo(40.3, 0) });
  expect(sandbox().requestsTo(/autocomplete/)).toMatchObject([{ query: { components: 'country:es' } }, {}]);
  expect(sandbox().requestsTo(/geocode\/json/)).toHaveLength(1);
});

test.each([502, 500])('a place whose position can not be looked up (%i) costs only its own row', async (status) => {
  jest.spyOn(console, 'error').mockImplementation();
  const spain = { countryId: Countries.Spain };
  const all = (await search('Madrid', spain)).results.length;
  await removeAllCache();
  sandbox().fail(/geocode\/json/, status, { times: 1 });
  expect(await search('Madrid', spain)).toMatchObject({ hasFailed: true, results: { length: all - 1 } });
});

test('without a text only the records are asked for', async () => {
  expect(await search(' ')).toMatchObject({ hasFailed: false });
  expect(sandbox().requestsTo('/1.x')).toEqual([]);
});

test('a failure of the agents fails the search; one of the valuations costs only their rows', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  sandbox().fail('/realtorregions/agentsearch', 500, { times: 1 });
  await expect(search('İzmir')).rejects.toMatchObject({ status: 500 });

  sandbox().fail('/tasinmazliste', 500);
  expect((await search('Ankara')).results).toContainEqual(expect.objectContaining({ type: 'city', name: 'Ankara' }));
});

test.each([
  ['/1.x', Countries.Turkey],
  [/autocomplete/, Countries.Spain],
  [/geocode\/json/, Countries.Spain],
  ['/realtorregions/agentsearch', Countries.Turkey],
])('a 502 of %s is a failure, and a 204 is not', async (path, countryId) => {
  sandbox().fail(path, 502, { times: 1 });
  expect(await search('Getafe', { countryId })).toMatchObject({ hasFailed: true });
  sandbox().fail(path, { status: 204 });
  expect(await search('Getafe', { countryId })).toMatchObject({ hasFailed: false });
});

test('at the world, places of every country are found', async () => {
  const { results } = await search('Getafe', { countryId: undefined });
  expect(results[0]).toMatchObject({ name: 'Getafe, Madrid, España' });
  expect(sandbox().requestsTo(/autocomplete/)[0]?.query).not.toHaveProperty('components');
});

test('the whole country is asked once for what the city does not have, and that can fail', async () => {
  const bbox = '29.02,40.98~29.04,40.99';
  expect((await search('Caferağa', { bbox })).results[0]).toMatchObject({ type: 'district' });
  expect((await search('Antalya Konyaaltı', { bbox })).results).toMatchObject([{ name: 'Konyaaltı, Antalya' }]);
  expect((await search('Atlantis')).results).toEqual([]);
  const asked = sandbox().requestsTo('/1.x');
  expect(asked.map(({ query }) => query.bbox)).toEqual([bbox, bbox, searchBbox([]), searchBbox([])]);

  sandbox().answer('/1.x', {}, { times: 1 });
  sandbox().fail('/1.x', 502);
  expect(await search('Bodrum', { bbox })).toMatchObject({ hasFailed: true });
});

test('a street of the city shown does not hide the city that it is named after', async () => {
  const street = {
    name: 'Ankara Caddesi',
    Point: { pos: '28.97 41.01' },
    metaDataProperty: { GeocoderMetaData: { kind: 'street', Address: { country_code: 'TR' } } },
  };
  const found = { response: { GeoObjectCollection: { featureMember: [{ GeoObject: street }] } } };
  sandbox().answer('/1.x', found, { times: 1 });

  const { results } = await search('Ankara', { bbox: '28,40.8~29.9,41.6' });
  expect(show).toHaveBeenLastCalledWith({ hasFailed: false, results: [expect.objectContaining({ type: 'address' })] });
  expect(results.slice(0, 2)).toMatchObject([
    { type: 'city', name: 'Ankara' },
    { type: 'address', name: 'Ankara Caddesi' },
  ]);

  jest.spyOn(console, 'warn').mockImplementation();
  sandbox().answer('/1.x', found, { times: 1 });
  sandbox().fail('/1.x', 500);
  const partial = await search('Ankara', { bbox: '28,40.8~29.9,41.6' });
  expect(partial).toMatchObject({ hasFailed: true, results: [{ name: 'Ankara Caddesi' }] });
});
