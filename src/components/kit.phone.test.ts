import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { StatusBar } from 'expo-status-bar';
import { createElement, type ReactElement, useState } from 'react';
import { NativeModules } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { LanguageProvider, ThemeProvider } from '@/contexts';
import { system } from '@/platform/system';
import { CheckBox } from './controls/choices/CheckBox';
import { NameInput } from './controls/fields/NameInput';
import { Slider } from './controls/slider/Slider';
import { Tooltip } from './info/Tooltip';
import { Modal } from './modal/Modal';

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

test("a screen reader's swipe moves a slider", async () => {
  const setValues = jest.fn();
  show(createElement(Slider, { label: 'Radius', values: [50], setValues }));

  // iOS knows no other name for it.
  const thumb = await screen.findByRole('adjustable', { name: 'Radius' });
  fireEvent(thumb, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(setValues).toHaveBeenLastCalledWith([55]);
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

test('a name is in title case as soon as its field lacks the focus, also if the system has filled it in', async () => {
  function Form() {
    const [value, onChangeText] = useState('');
    return createElement(NameInput, { label: 'Name', value, onChangeText });
  }
  show(createElement(Form));
  const field = await screen.findByLabelText('Name');

  fireEvent.changeText(field, 'Ada DEMIR');
  expect(field).toHaveDisplayValue('Ada Demir');
  fireEvent(field, 'focus');
  fireEvent.changeText(field, 'ada NUR');
  expect(field).toHaveDisplayValue('ada NUR');
  fireEvent(field, 'blur');
  expect(field).toHaveDisplayValue('Ada Nur');
});

test("VoiceOver's escape closes a window", async () => {
  const [close, patience] = [{ name: /^(Close|Kapat)$/ }, { timeout: 5000 }];
  show(createElement(Tooltip, { label: 'Photo', options: [], children: null }));
  fireEvent.press(await screen.findByRole('button', { name: 'Photo' }));

  fireEvent(await screen.findByRole('button', close, patience), 'accessibilityEscape');
  await waitFor(() => expect(screen.queryByRole('button', close)).toBeNull(), patience);
});

test("over a page sheet the status bar's symbols suit Android's pale sheet, and the black above an iPhone's", async () => {
  const [onPage, onSheet] = system.isAndroid ? (['light', 'dark'] as const) : (['dark', 'light'] as const);
  const { setStyle } = NativeModules.StatusBarManager;
  show(createElement(StatusBar, { style: onPage }));
  await waitFor(() => expect(setStyle.mock.lastCall?.[0]).toBe(`${onPage}-content`));

  const sheet = { visible: true, title: 'Notes', setIsModalVisible: jest.fn() };
  show(createElement(Modal, sheet));
  await screen.findByRole('heading', { name: 'Notes' });
  await waitFor(() => expect(setStyle.mock.lastCall?.[0]).toBe(`${onSheet}-content`));

  show(createElement(Modal, { ...sheet, headerBackgroundColor: 'red' }));
  await waitFor(() => expect(setStyle.mock.lastCall?.[0]).toBe('light-content'));
});
