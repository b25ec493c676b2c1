import { addListener, setItems } from 'expo-quick-actions';
import { shortcuts } from '.';

jest.mock('expo-quick-actions', () => ({
  initial: { id: 'search', title: 'Search' },
  setItems: jest.fn(),
  addListener: jest.fn(),
}));

test('the action that launched the app is answered once', async () => {
  expect(await shortcuts.getInitialShortcut()).toEqual({ type: 'search', data: {} });
  expect(await shortcuts.getInitialShortcut()).toBeNull();
});

test('a pressed action brings back the valuation that it was set with', async () => {
  const listener = jest.fn();
  shortcuts.onShortcutItemPressed(listener);
  await shortcuts.setShortcuts([{ type: 'valuationDetail', title: 'Flat', iconName: 'ic_arrow', data: { id: 7 } }]);

  for (const action of jest.mocked(setItems).mock.lastCall?.[0] ?? [])
    jest.mocked(addListener).mock.lastCall?.[0](action);
  expect(listener.mock.calls).toEqual([[{ type: 'valuationDetail', data: { id: '7' } }]]);
});
