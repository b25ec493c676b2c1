import { sandbox } from '@testing/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import { LanguageProvider, MapProvider, UserProvider, useMapContext } from '@/contexts';
import { Levels } from '@/core/reference';
import { usePointFacts } from './usePointFacts';

const wrapper = ({ children }: PropsWithChildren) =>
  createElement(LanguageProvider, null, createElement(UserProvider, null, createElement(MapProvider, null, children)));

test('a cadastre that hangs holds nothing up, and is asked again on a return to the app', async () => {
  const { result } = renderHook(() => ({ map: useMapContext(), facts: usePointFacts() }), { wrapper });
  const { map } = result.current;
  const parcelRequests = () => sandbox().requestsTo(/adaparsel/).length;
  const coordinate = { latitude: 52.52, longitude: 13.4 };
  const release = sandbox().fail(/adaparsel/, 'stall');
  act(() => {
    map.setPolygonsLoaded(true);
    map.setBreadcrumbs([{ id: 0, label: 'Berlin', level: Levels.Point, coordinate }]);
  });
  await waitFor(() => expect(parcelRequests()).toBe(1), { timeout: 5000 });

  act(() => {
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('active');
  });
  await waitFor(() => expect(parcelRequests()).toBe(2), { timeout: 5000 });
  expect(map.polygonsLoaded).toBe(true);
  release();
});
