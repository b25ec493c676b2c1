import { sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { languageList } from '@/core/options';
import { Countries, Levels } from '@/core/reference';
import { setStorageItem, TOKEN_KEY } from '@/core/storage';
import { type AddressQuery, searchAddress } from './api';
import { searchBbox } from './searchArea';

const search = (text: string, query: Partial<AddressQuery> = {}) =>
  searchAddress({
    text,
    language: languageList[0],
    countryId: Countries.Turkey,
    bbox: searchBbox([], Levels.Country),
    userId: undefined,
    ...query,
  });

test('places come before agents, and those before at most two of the own valuations', async () => {
  await setStorageItem(TOKEN_KEY, JSON.stringify(sandbox().signIn(sampleAccounts.owner)));
  const Properties = [1, 2, 3].map((Id) => ({ Id, CityName: 'İstanbul' }));
  sandbox().answer('/tasinmazliste', { Properties });

  const results = await search('Caferağa', { userId: sampleAccounts.owner.id });
  expect(results[0]).toMatchObject({ type: 'district', name: 'Caferağa Mah., Kadıköy, İstanbul' });
  expect(results.slice(-3)).toMatchObject([
    { type: 'advisor', name: expect.stringContaining('Selin Karaca, Moda Gayrimenkul, '), id: sampleAccounts.agent.id },
    { type: 'immovable', name: 'İstanbul', id: 1 },
    { type: 'immovable', id: 2 },
  ]);
});

test('outside Turkey each suggestion is looked up for its position, once a day', async () => {
  const spain = { countryId: Countries.Spain };
  const [first] = await search('Getafe', spain);
  await search('Getafe', spain);

  expect(first).toMatchObject({ type: 'county', name: 'Getafe, Madrid, España', latitude: expect.closeTo(40.3, 0) });
  expect(sandbox().requestsTo(/autocomplete/)).toMatchObject([{ query: { components: 'country:es' } }, {}]);
  expect(sandbox().requestsTo(/geocode\/json/)).toHaveLength(1);
});

test('a failure of the agents fails the search; one of the valuations costs only their rows', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  sandbox().fail('/realtorregions/agentsearch', 500, { times: 1 });
  await expect(search('İzmir')).rejects.toMatchObject({ status: 500 });

  sandbox().fail('/tasinmazliste', 500);
  expect(await search('Ankara')).toContainEqual(expect.objectContaining({ type: 'city', name: 'Ankara' }));
});

test('the geocoder keeps to the city last shown until the map rises above the cities', () => {
  const corners = [
    { latitude: 40.8, longitude: 29.9 },
    { latitude: 41.6, longitude: 28 },
  ];
  const city = corners.map((corner, id) => ({ id, coordinates: [corner] }));

  expect(searchBbox(city, Levels.Point)).toBe('28,40.8~29.9,41.6');
  expect(searchBbox(city, Levels.Country)).toBe(searchBbox([], Levels.Point));
});
