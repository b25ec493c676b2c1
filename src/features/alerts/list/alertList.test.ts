import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useComebackRead } from '@/contexts';
import { addParameters } from '@/core/http';
import type { AlertListItem } from '@/core/records/alert';
import { Levels } from '@/core/reference';
import { files, Languages } from '@/locales';
import { shownAlerts } from './alertRows';
import { alertFilterQuery, newAlertFilter } from './listFilter';
import { alertRegionQuery, type MapRegion } from './listQuery';
import { useAlertRows } from './useAlertRows';

jest.mock('@/contexts', () => ({ useUserContext: () => ({}), useComebackRead: jest.fn() }));

const crumb = (id: number, level: Levels) => ({ id, label: '', level });
const trail = {
  country: crumb(2, Levels.Country),
  city: crumb(228, Levels.City),
  county: crumb(7, Levels.County),
  district: crumb(70, Levels.District),
};

test.each<[MapRegion, string]>([
  [{ activeLevel: Levels.World }, 'Level=10&UserId=u&CityId=1&CountryId=1&CountyId=0&DistrictId=0&Radius=0'],
  [{ ...trail, activeLevel: Levels.Country }, 'Level=9&UserId=u&CityId=0&CountryId=2&CountyId=0&DistrictId=0&Radius=0'],
  [
    { ...trail, activeLevel: Levels.County },
    'Level=2&UserId=u&CityId=228&CountryId=2&CountyId=7&DistrictId=0&Radius=0',
  ],
  [
    { ...trail, activeLevel: Levels.Parcel, radius: 300 },
    'Level=3&UserId=u&CityId=228&CountryId=2&CountyId=7&DistrictId=70&Radius=300',
  ],
  [
    { country: trail.country, activeLevel: Levels.City },
    'Level=1&UserId=u&CountryId=2&CountyId=0&DistrictId=0&Radius=0',
  ],
])('the list asks for the map’s region (%#)', (map, query) => {
  expect(addParameters('', alertRegionQuery(map, 'u'))).toBe(`?${query}`);
});

test.each([
  [0, {}, ''],
  [3, { type: 2 }, '?PropertyPriceType=2&PropertyCategory=3&Category=3'],
  [0, { publisher: 2, status: 1 }, '?ListingType=2&ListingActive=true'],
  [0, { status: 2, contact: 3001 }, '?ListingActive=false&ContactId=3001'],
  [0, { contact: null }, ''],
])('the pill %i and the choices %j add "%s"', (kind, choices, query) => {
  const filter = newAlertFilter(files[Languages.En], true);
  for (const [key, value] of Object.entries(choices)) Reflect.get(filter, key).selected = { label: '', value };
  expect(addParameters('', alertFilterQuery(kind, filter))).toBe(query);
});

test('a search ignores letter case, the Turkish capital too, and the newest alert comes first', () => {
  const row = (Name: string | null, CreateDate: string): AlertListItem => ({ Id: 1, Name, CreateDate, IsActive: true });
  const rows = [row('Old izmir', '2024-01-01'), row(null, '2024-06-01'), row('New İZMİR', '2025-01-01')];
  expect(shownAlerts(rows, 'Izmir').map(({ Name }) => Name)).toEqual(['New İZMİR', 'Old izmir']);
});

test('a deleted alert is gone from the list, which stays while it is read again and when that fails', async () => {
  const row = (Id: number): AlertListItem => ({ Id, Name: '', CreateDate: '', IsActive: true });
  const load = jest.fn<Promise<AlertListItem[] | null>, []>().mockResolvedValueOnce([row(1), row(2)]);
  const { result } = renderHook(() => useAlertRows(load.mockResolvedValue(null), {}));
  await waitFor(() => expect(result.current.data).toHaveLength(2));
  act(() => {
    result.current.cardEvents.onDeleted(1);
    void jest.mocked(useComebackRead).mock.lastCall?.[1]();
  });
  expect(result.current).toMatchObject({ data: [row(2)], isLoading: false });
  await waitFor(() => expect(result.current).toMatchObject({ data: [row(2)], hasFailed: true }));
});

test('an alert that could not be read is not taken for one that has gone', async () => {
  const load = jest.fn<Promise<AlertListItem[] | null>, []>().mockResolvedValueOnce([]).mockResolvedValue(null);
  const { result } = renderHook(() => useAlertRows(load, { enabled: false }));
  await act(() => expect(result.current.cardEvents.readAlert(1)).resolves.toBeUndefined());
  await expect(result.current.cardEvents.readAlert(1)).rejects.toThrow();
});
