import { act, renderHook } from '@testing-library/react-native';
import { boundsSet, multipleSet, type RoomTypeOptions, singleSet } from '@/core/filters';
import { type FilterRules, useFilterDraft } from './useFilterDraft';
import { useRoomLists } from './useRoomLists';

jest.mock('./useRoomLists');

const option = (value: string) => ({ label: value, value });
const [flat, house, twoRooms, threeRooms] = [option('flat'), option('house'), option('2v1'), option('3v1')];
const defaults = { category: singleSet('', [flat, house], 'flat'), room: multipleSet('', []) };
const applied: typeof defaults = {
  ...defaults,
  room: { ...multipleSet('', [twoRooms, threeRooms]), selected: [twoRooms, threeRooms] },
};

function renderDraft() {
  const offer = (lists?: RoomTypeOptions) => jest.mocked(useRoomLists).mockReturnValue({ lists, isLoading: !lists });
  offer();
  const rules: FilterRules<typeof defaults> = {
    defaults,
    roomKind: ({ category }) => ({ PropertyCategory: 1, PropertyType: category.selected?.value, Source: 2 }),
  };
  const { result, rerender } = renderHook(() => useFilterDraft(applied, undefined, rules));

  return {
    result,
    rooms: () => result.current.confirmed().room.selected,
    answer(...Rooms: RoomTypeOptions['Rooms']) {
      offer({ Rooms, BathRooms: [] });
      rerender({});
    },
  };
}

test('reopening shows the applied rooms, also at a place that lacks them', () => {
  const { result, rooms, answer } = renderDraft();
  expect(rooms()).toEqual([twoRooms, threeRooms]);

  for (const offered of [[twoRooms], []]) {
    answer(...offered);
    expect([rooms(), result.current.hasChanges]).toEqual([[twoRooms, threeRooms], true]);
    expect(result.current.options.room).toMatchObject({ options: [twoRooms, threeRooms], isHide: false });
  }

  act(() => result.current.erase());
  expect([rooms(), result.current.hasChanges]).toEqual([[], false]);
});

test('another kind without rooms hides their row, which loses its choice for good', () => {
  const { result, rooms, answer } = renderDraft();
  const selectKind = (selected: typeof flat) =>
    act(() => result.current.select('category', { ...defaults.category, selected }));

  selectKind(house);
  answer();
  expect([rooms(), result.current.options.room.isHide, result.current.hasChanges]).toEqual([[], true, true]);

  selectKind(flat);
  answer(twoRooms);
  expect([rooms(), result.current.hasChanges]).toEqual([[], false]);
});

test("a currency that arrives while the filter is open is also the eraser's", () => {
  jest.mocked(useRoomLists).mockReturnValue({ lists: undefined, isLoading: false });
  const filterIn = (symbol: string) => ({ price: boundsSet(`Price (${symbol})`, []), room: defaults.room });
  const { result, rerender } = renderHook(
    (filter: ReturnType<typeof filterIn>) => useFilterDraft(filter, undefined, {}),
    {
      initialProps: filterIn('€'),
    },
  );

  rerender(filterIn('₺'));
  act(() => result.current.erase());
  expect(result.current.options).toEqual(filterIn('₺'));
});
