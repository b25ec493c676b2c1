import { act, renderHook } from '@testing-library/react-native';
import { multipleSet, type RoomTypeOptions, singleSet } from '@/core/filters';
import { useFilterDraft } from './useFilterDraft';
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
  const { result, rerender } = renderHook(() => useFilterDraft(applied, undefined, { defaults }));

  return {
    result,
    rooms: () => result.current.confirmed().room.selected,
    answer(...Rooms: RoomTypeOptions['Rooms']) {
      offer({ Rooms, BathRooms: [] });
      rerender({});
    },
  };
}

test('reopening keeps the applied rooms that are still offered', () => {
  const { result, rooms, answer } = renderDraft();
  expect(rooms()).toEqual([twoRooms, threeRooms]);

  answer(twoRooms);
  expect([rooms(), result.current.hasChanges]).toEqual([[twoRooms], true]);

  act(() => result.current.erase());
  expect([rooms(), result.current.hasChanges]).toEqual([[], false]);
});

test('a hidden row loses its choice for good, and the eraser still follows the others', () => {
  const { result, rooms, answer } = renderDraft();
  answer();
  expect([rooms(), result.current.hasChanges]).toEqual([[], false]);

  act(() => result.current.select('category', { ...defaults.category, selected: house }));
  answer(twoRooms);
  expect([rooms(), result.current.hasChanges]).toEqual([[], true]);
});
