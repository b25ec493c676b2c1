import { samplePoints } from '@sandbox/index';
import '@testing/sandbox';
import { searchProviders } from '@testing/searchProviders';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { DataProvider, useIsPlaceAwaited, useMapContext, useMapNavigation } from '@/contexts';
import { location } from '@/platform/location';
import { useMyLocation } from './useMyLocation';

const wrapper = ({ children }: PropsWithChildren) =>
  searchProviders({ children: createElement(DataProvider, null, children) });

test.each([
  ['shows the device and opens its screen', false, samplePoints.kadikoy, 1],
  ['leaves alone a point that was chosen meanwhile', true, samplePoints.cankaya, 0],
])('a position that comes late %s', async (_, isMovedMeanwhile, shown, opened) => {
  let giveFix = () => {};
  jest.spyOn(location, 'getCurrentPosition').mockReturnValue(
    new Promise((resolve) => {
      giveFix = () => resolve(samplePoints.kadikoy);
    }),
  );
  const openScreen = jest.fn();
  const { result, rerender } = renderHook(
    (isInFront: boolean) => ({
      ...{ ...useMyLocation(openScreen, isInFront), ...useMapNavigation() },
      ...{ map: useMapContext(), isPlaceAwaited: useIsPlaceAwaited() },
    }),
    { wrapper, initialProps: true },
  );
  await act(() => result.current.goToPoint(samplePoints.besiktas));

  await act(async () => result.current.goToMyLocation());
  expect([result.current.isLocating, result.current.map.isLoading]).toEqual([true, false]);
  expect(result.current.isPlaceAwaited).toBe(true);
  // While another screen covers the search bar, that screen does not wait for the position.
  rerender(false);
  expect(result.current.isPlaceAwaited).toBe(false);
  rerender(true);
  expect(result.current.isPlaceAwaited).toBe(true);
  if (isMovedMeanwhile) {
    await act(() => result.current.goToPoint(samplePoints.cankaya));
    expect(result.current.isPlaceAwaited).toBe(false);
  }
  await act(async () => giveFix());

  await waitFor(() => expect(result.current.map.point?.coordinate).toEqual(shown), { timeout: 5000 });
  expect(result.current.isPlaceAwaited).toBe(false);
  expect([result.current.isLocating, openScreen.mock.calls.length]).toEqual([false, opened]);
});
