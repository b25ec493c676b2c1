import type { FilterOptions } from '@/core/filters';
import { openingRadius, withoutNarrowing, withRoomLists } from './filterEdits';

const twoRooms = { label: '2+1', value: '2v1' };
const filter = {
  room: { multiselect: true, options: [], selected: [twoRooms], isHide: true },
  bathroom: { options: [twoRooms], selected: twoRooms },
  price: { type: 'numbertext', options: [{ key: 'minimum', label: '', value: '500', amount: 1, currency: true }] },
} satisfies FilterOptions;

test.each([
  [undefined, 0],
  [[100], 150],
  [[420.2], 421],
  [[20_000], 150],
])('a radius of %j opens as %d', (radius, metres) => {
  expect(openingRadius(radius, 15_000)).toEqual([metres]);
});

test("the defaults have no room choices and no bounds, and the screen's model keeps its own", () => {
  const noRooms = { room: { selected: [] }, bathroom: { selected: null } };
  expect(withoutNarrowing(filter)).toMatchObject({ ...noRooms, price: { options: [{ value: '0' }] } });
  expect(filter).toMatchObject({ room: { selected: [twoRooms] }, price: { options: [{ value: '500' }] } });
});

test("the service's lists decide which room rows show, and choices stay", () => {
  expect(withRoomLists(filter, { Rooms: [twoRooms], BathRooms: [] }, false)).toMatchObject({
    room: { options: [twoRooms], selected: [twoRooms], isHide: false },
    bathroom: { options: [], isHide: true },
  });
});
