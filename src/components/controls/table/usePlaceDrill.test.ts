import { sandbox } from '@testing/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { LanguageProvider, MapProvider, UserProvider, useMapContext, useMapNavigation } from '@/contexts';
import { showMessage } from '@/core/messages';
import { Countries, Levels } from '@/core/reference';
import { usePlaceDrill } from './usePlaceDrill';

jest.mock('@/core/messages');

const wrapper = ({ children }: PropsWithChildren) =>
  createElement(LanguageProvider, null, createElement(UserProvider, null, createElement(MapProvider, null, children)));

test('a row whose place cannot be read says so, and the map stays where it was', async () => {
  const { result } = renderHook(() => ({ map: useMapContext(), ...useMapNavigation(), drill: usePlaceDrill() }), {
    wrapper,
  });
  await act(() => result.current.goToWorld());
  sandbox().fail(/./, 502);

  act(() => result.current.drill(String(Countries.Turkey)));
  await waitFor(() => expect(showMessage).toHaveBeenCalledWith(expect.objectContaining({ type: 'danger' })));
  expect(result.current.map.activeLevel).toBe(Levels.World);
});
