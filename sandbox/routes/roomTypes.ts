import { get } from '../server';

export const roomTypeRoutes = [
  get('apiUrl', '/ComparableSearch/GetCommonRoomTypes', ({ query }) => {
    query.require('Level', 'PropertyCategory', 'Source');
    if (query.number('PropertyCategory') !== 1) return { Rooms: [], BathRooms: [] };
    // "3v1" is three rooms and a living room; a trailing "v" means "or more".
    return { Rooms: ['1v0', '1v1', '2v1', '3v1', '4v1', '4v2', '5v'], BathRooms: ['1', '2', '3', '4v'] };
  }),
];
