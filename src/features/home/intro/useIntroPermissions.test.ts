import { samplePoints } from '@sandbox/index';
import '@testing/sandbox';
import { searchProviders } from '@testing/searchProviders';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { DataProvider, useMapContext, useMapNavigation } from '@/contexts';
import { useMyLocation } from '@/features/search/bar/useMyLocation';
import { location } from '@/platform/location';
import { LocationError, type Position } from '@/platform/location/interface';
import { useIntroPermissions } from './useIntroPermissions';

const openAnalysis = jest.fn();

const useHome = () => ({ map: useMapContext(), ...useMapNavigation(), ...useMyLocation(openAnalysis, true) });

test.each<[string, (home: ReturnType<typeof useHome>) => unknown, string, number, isFound?: boolean]>([
  ['shows its city', () => {}, 'İstanbul', 0],
  ['leaves a place alone that is on its way', ({ goToCity }) => void goToCity(samplePoints.cankaya), 'Ankara', 0],
  ['gives way to "My location"', ({ goToMyLocation }) => goToMyLocation(), 'Caferağa', 1],
  ['gives way to that, too, when it was not found', ({ goToMyLocation }) => goToMyLocation(), 'Caferağa', 1, false],
])('a position that comes after the intro has closed %s', async (_, goOn, place, opened, isFound = true) => {
  openAnalysis.mockClear();
  const answers: ((position: Position | Promise<never>) => void)[] = [];
  jest.spyOn(location, 'getCurrentPosition').mockImplementation(() => new Promise((resolve) => answers.push(resolve)));

  let intro: ReturnType<typeof useIntroPermissions> | undefined;
  let isIntroOpen = true;
  function Intro() {
    intro = useIntroPermissions();
    return null;
  }
  const { result, rerender } = renderHook(useHome, {
    wrapper: ({ children }: PropsWithChildren) =>
      searchProviders({ children: createElement(DataProvider, null, children, isIntroOpen && createElement(Intro)) }),
  });
  await act(() => result.current.goToWorld());
  await act(async () => void intro?.runLocation());
  isIntroOpen = false;
  rerender({});
  expect(result.current.map.isCityAwaited).toBe(true);

  await act(async () => void goOn(result.current));
  const [answerIntro, answerTap] = answers;
  await act(async () => answerIntro?.(isFound ? samplePoints.kadikoy : Promise.reject(new LocationError('TIMEOUT'))));
  await act(async () => answerTap?.(samplePoints.kadikoy));
  await waitFor(() => expect(result.current.map.breadcrumbs.map(({ label }) => label)).toContain(place), {
    timeout: 5000,
  });
  expect([result.current.map.isCityAwaited, openAnalysis.mock.calls.length]).toEqual([false, opened]);
});
