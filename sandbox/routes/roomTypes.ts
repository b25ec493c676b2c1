import { get } from '../server';

export const roomTypeRoutes = [
  get('apiUrl', '/ComparableSearch/GetCommonRoomTypes', ({ query }) => {
    query.require('Level', 'PropertyCategory', 'Source');
    if (query.number('PropertyCategory') !== 1) return { Rooms: [], BathRooms: [] };
    // "3v1" is three rooms and a living room; a trailing "v" means "or more".
    // Ankara has none with two living rooms.
    const largest = query.optionalNumber('CityId') === 6 ? ['5v'] : ['4v2', '5v'];
    return { Rooms: ['1v0', '1v1', '2v1', '3v1', '4v1', ...largest], BathRooms: ['1', '2', '3', '4v'] };
  }),
];
