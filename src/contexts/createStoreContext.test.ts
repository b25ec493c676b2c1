import { act, renderHook } from '@testing-library/react-native';
import { createStore } from './createStore';
import { createStoreContext, useStore } from './createStoreContext';

test('a reader renders again only for the members that it has read', () => {
  const store = createStore(() => ({ shown: 1, other: 1 }));
  const read = jest.fn(() => useStore(store).shown);
  const { result } = renderHook(read);

  act(() => store.set({ other: 2, shown: 1 }));
  expect(read).toHaveBeenCalledTimes(1);

  act(() => store.set({ shown: 2 }));
  expect(result.current).toBe(2);
});

test('a member that is first read in a handler is current', () => {
  const store = createStore(() => ({ count: 1 }));
  const { result } = renderHook(() => useStore(store));

  act(() => store.set({ count: 2 }));
  expect(result.current.count).toBe(2);
});

test('a reader follows the store that it is given now', () => {
  const [first, second] = [createStore(() => ({ count: 1 })), createStore(() => ({ count: 2 }))];
  const { result, rerender } = renderHook((store: typeof first) => useStore(store).count, { initialProps: first });

  rerender(second);
  act(() => second.set({ count: 3 }));
  expect(result.current).toBe(3);
});

test('a spread of the view has the keys that came later', () => {
  const store = createStore((): Record<string, number> => ({ first: 1 }));
  const { result } = renderHook(() => ({ ...useStore(store) }));

  act(() => store.set({ second: 2 }));
  expect(result.current).toEqual({ first: 1, second: 2 });
});

test('the hook fails outside its provider', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const [, useThing] = createStoreContext('useThing', 'ThingProvider');
  expect(() => renderHook(useThing)).toThrow('useThing must be used within a ThingProvider');
});
