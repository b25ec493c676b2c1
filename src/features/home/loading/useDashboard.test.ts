import { samplePoints } from '@sandbox/index';
import '@testing/sandbox';
import { searchProviders } from '@testing/searchProviders';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { ContactsProvider, DataProvider, useMapContext, useMapNavigation } from '@/contexts';
import { useMyLocation } from '@/features/search/bar/useMyLocation';
import { location } from '@/platform/location';
import type { Position } from '@/platform/location/interface';
import { useDashboard } from './useDashboard';

const wrapper = ({ children }: PropsWithChildren) =>
  searchProviders({ children: createElement(DataProvider, null, createElement(ContactsProvider, null, children)) });

test('a position that Home has asked for gives way to "My location"', async () => {
  const answers: ((position: Position) => void)[] = [];
  jest.spyOn(location, 'getCurrentPosition').mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const openAnalysis = jest.fn();
  const { result } = renderHook(
    () => ({
      ...{ ...useDashboard(), ...useMyLocation(openAnalysis, true), ...useMapNavigation() },
      map: useMapContext(),
    }),
    { wrapper },
  );
  await act(() => result.current.goToWorld());

  await act(async () => void result.current.runLocation());
  await act(async () => result.current.goToMyLocation());
  for (const answer of answers) await act(async () => answer(samplePoints.kadikoy));
  await waitFor(() => expect(openAnalysis).toHaveBeenCalledTimes(1), { timeout: 5000 });
  expect(result.current.map.point?.coordinate).toEqual(samplePoints.kadikoy);
});
