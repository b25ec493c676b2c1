import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { Modal } from 'react-native';
import { WebView } from 'react-native-webview';
import { signInThroughWeb } from '../appleSignIn/AppleWebSignIn';
import { DateTimePicker } from '../DateTimePicker';
import { PlatformHost } from '../PlatformHost';
import { system } from '../system';
import { webStorage } from '../webStorage';
import { presentTextPrompt } from './TextPrompt';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'own-state' }));

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('text prompts show one after the other, each with an empty input', async () => {
  const request = { title: 'Close', placeholder: 'Reason', confirmText: 'Delete', cancelText: 'Cancel' };
  const answers = Promise.all([1, 2, 3].map(() => presentTextPrompt(request)));
  render(createElement(PlatformHost));

  fireEvent.changeText(screen.getByLabelText('Reason'), 'Sold');
  for (const button of ['Delete', 'Delete', 'Cancel']) press(button);

  expect(await answers).toEqual(['Sold', '', null]);
  expect(screen.toJSON()).toBeNull();
});

describe("Apple's web flow", () => {
  function answerWith(fields: Record<string, string>) {
    const result = signInThroughWeb({ serviceId: 'com.tavorin.web', redirectUrl: 'https://example.com/tr/signin' });
    render(createElement(PlatformHost));
    fireEvent(screen.getByLabelText('Apple'), 'message', { nativeEvent: { data: `${new URLSearchParams(fields)}` } });
    screen.unmount();
    return result;
  }

  test('gives the token and the name, or nothing when cancelled', async () => {
    const user = JSON.stringify({ name: { firstName: 'Çağla Su' } });
    expect(await answerWith({ state: 'own-state', id_token: 'jwt', user })).toMatchObject({
      identityToken: 'jwt',
      givenName: 'Çağla Su',
      email: null,
    });
    expect(await answerWith({ state: 'own-state', error: 'user_cancelled_authorize' })).toBeNull();
  });

  test('draws no text outside a Text, which a phone cannot', () => {
    void signInThroughWeb({ serviceId: 'com.tavorin.web', redirectUrl: 'https://example.com/tr/signin' });
    render(createElement(PlatformHost));
    const bareTexts = screen.root.children.filter((child: unknown) => typeof child === 'string');
    fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
    expect(bareTexts).toEqual([]);
  });

  test('refuses the answer to another request', async () => {
    await expect(answerWith({ state: 'other', id_token: 'jwt' })).rejects.toThrow('does not belong');
  });
});

test('a date with its time is confirmed once, and not past the limit', () => {
  const [value, maximumDate, later] = [new Date(2025, 2, 1, 9), new Date(2025, 2, 4, 12), new Date(2025, 2, 4, 18)];
  const onConfirm = jest.fn();
  const texts = { locale: 'en-US', confirmText: 'Ok', cancelText: 'Cancel' };
  render(
    createElement(DateTimePicker, {
      ...texts,
      theme: 'light',
      mode: 'datetime',
      value,
      maximumDate,
      onConfirm,
      onCancel() {},
    }),
  );

  if (system.isIOS) {
    fireEvent(screen.UNSAFE_getByProps({ display: 'spinner' }), 'valueChange', {}, later);
    press('Ok');
  } else {
    for (const mode of ['date', 'time']) {
      const dialog = jest.mocked(DateTimePickerAndroid.open).mock.lastCall?.[0];
      expect(dialog?.mode).toBe(mode);
      act(() => dialog?.onValueChange?.({ nativeEvent: { timestamp: 0, utcOffset: 0 } }, later));
    }
  }

  expect(onConfirm.mock.calls).toEqual([[maximumDate]]);
});

test("Android clears a site's storage from a page of its origin, which leaves even if it never answers", () => {
  jest.useFakeTimers();
  webStorage.clear('https://site.example');
  // A sign-out clears the storage, and can happen during a slow launch, long before `PlatformHost` is mounted.
  jest.advanceTimersByTime(60_000);
  render(createElement(PlatformHost));
  expect(screen.UNSAFE_queryByType(WebView)?.props.source.baseUrl).toBe(
    system.isAndroid ? 'https://site.example' : undefined,
  );

  act(() => jest.runOnlyPendingTimers());
  expect(screen.toJSON()).toBeNull();
  jest.useRealTimers();
});
