import { sandbox } from '@testing/sandbox';
import { files, Languages } from '@/locales';
import { generatedRoomList, type RoomTypeQuery } from './roomTypes';

const PATH = '/ComparableSearch/GetCommonRoomTypes';
const t = files[Languages.En];
const query: RoomTypeQuery = {
  Level: 1,
  PropertyCategory: 1,
  PropertyType: 4,
  CountryId: 1,
  CityId: 34,
  CountyId: '',
  DistrictId: '',
  Source: 2,
};

test("the service's room types get readable labels, and are asked for once whatever the order of the query", async () => {
  sandbox().answer(PATH, { Rooms: ['3v1', '2v0', 7, '5v', '6'], BathRooms: ['2', '4v'] });
  const { Source, ...rest } = query;
  await generatedRoomList({ Source, ...rest }, t);
  const { Rooms, BathRooms } = await generatedRoomList(query, t);

  const more = t.locale.and_more;
  expect(Rooms.map(({ label }) => label)).toEqual(['3+1', '2+0', `5 ${more}`, `6 ${more}`]);
  expect(BathRooms).toEqual([
    { label: '2', value: '2' },
    { label: `4 ${more}`, value: '4v' },
  ]);
  expect(sandbox().requestsTo(PATH)).toHaveLength(1);
});

test('a failed request leaves both lists empty until one succeeds', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  sandbox().fail(PATH, 500, { times: 1 });
  expect(await generatedRoomList(query, t)).toEqual({ Rooms: [], BathRooms: [] });
  expect((await generatedRoomList(query, t)).Rooms).not.toEqual([]);
});
