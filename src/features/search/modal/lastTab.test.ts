import { Countries, Levels } from '@/core/reference';
import { setStorageItem } from '@/core/storage';
import { files, Languages } from '@/locales';
import { getLastSelectedTab } from './lastTab';
import { searchOptionList } from './searchOptionList';

const tabsIn = (id: number, isLogin = false) =>
  searchOptionList(files[Languages.En], { id, label: '', level: Levels.Country }, isLogin);

test('parcels and address codes are for Turkey, and web addresses for those signed in', () => {
  const valuesIn = (id: number, isLogin: boolean) => tabsIn(id, isLogin).map(({ value }) => value);

  expect(valuesIn(Countries.Turkey, true)).toEqual([
    'address',
    'city',
    'parcel',
    'invest',
    'peer',
    'uavt',
    'coordinate',
  ]);
  expect(valuesIn(Countries.Spain, false)).toEqual(['address', 'city', 'invest', 'coordinate']);
});

test.each([
  ['{"value":"parcel"}', Countries.Turkey, false, 'parcel'],
  ['{"value":"parcel"}', Countries.Spain, false, 'city'],
  ['{"value":"parcel"}', Countries.Spain, true, 'address'],
  ['{"value":"address"}', Countries.Turkey, false, 'city'],
  ['{"value":"peer"}', Countries.Turkey, true, 'address'],
  ['null', Countries.Turkey, true, 'address'],
  ['{"val', Countries.Turkey, false, 'city'],
])('remembered %s in country %i, with a city: %s, opens "%s"', async (stored, countryId, hasCity, tab) => {
  jest.spyOn(console, 'error').mockImplementation();
  await setStorageItem('lastSelectedSearchTab', stored);

  expect(await getLastSelectedTab(tabsIn(countryId), hasCity)).toBe(tab);
});
