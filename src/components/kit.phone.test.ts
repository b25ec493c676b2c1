import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createElement, type ReactElement } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { LanguageProvider, ThemeProvider } from '@/contexts';
import { CheckBox } from './controls/choices/CheckBox';
import { Tooltip } from './info/Tooltip';

function show(element: ReactElement) {
  const value = { top: 24, right: 0, bottom: 48, left: 0 };
  render(
    createElement(
      SafeAreaInsetsContext,
      { value },
      createElement(ThemeProvider, null, createElement(LanguageProvider, null, element)),
    ),
  );
}

test("a touchable's role reaches the phone's screen reader", async () => {
  show(createElement(CheckBox, { label: 'I agree', state: true }));

  expect(await screen.findByRole('checkbox', { name: 'I agree' })).toBeChecked();
});

test("a menu's entry runs only once the menu's window has gone", async () => {
  const openCamera = jest.fn();
  const menu = { label: 'Photo', options: [{ label: 'Camera', onSelect: openCamera }], children: null };
  show(createElement(Tooltip, menu));

  fireEvent.press(await screen.findByRole('button', { name: 'Photo' }));
  fireEvent(screen.getByRole('button', { name: /^(Close|Kapat)$/ }), 'layout', {
    nativeEvent: { layout: { width: 390, height: 800 } },
  });
  fireEvent.press(screen.getByRole('menuitem', { name: 'Camera' }));
  expect(openCamera).not.toHaveBeenCalled();

  await waitFor(() => expect(openCamera).toHaveBeenCalledTimes(1), { timeout: 5000 });
});
