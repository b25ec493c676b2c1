import { act, renderHook } from '@testing-library/react-native';
import { haptics } from '@/platform/haptics';
import { useListingFavorite } from './useListingFavorite';

const mockRemove = jest.fn<Promise<boolean>, [number, string]>();

jest.mock('@/contexts', () => ({
  useUserContext: () => ({ isLogin: true }),
  useModalManagerContext: () => ({}),
  useFavoritesContext: () => ({
    isInFavorites: () => ({ isInList: true, lists: [{ id: 7 }] }),
    removeFromFavorite: mockRemove,
  }),
}));

test.each([
  [true, [['notificationSuccess']]],
  [false, []],
])('a removal that the service answers with %s is felt as %j', async (isRemoved, felt) => {
  const trigger = jest.spyOn(haptics, 'trigger').mockClear();
  mockRemove.mockResolvedValue(isRemoved);
  const { result } = renderHook(() => useListingFavorite({ TavorinId: 42 }));

  await act(result.current.toggle);

  // Another device may have added the listing to a further list, which must keep it.
  expect(mockRemove).toHaveBeenLastCalledWith(7, '42');
  expect(trigger.mock.calls).toEqual(felt);
  expect(result.current.isRemoving).toBe(false);
});
