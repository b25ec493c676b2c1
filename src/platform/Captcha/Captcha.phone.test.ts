import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { WebView } from 'react-native-webview';
import { Captcha } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['a service that stays silent is given up on', [], 1],
  ['a puzzle may take as long as it needs', ['puzzle'], 0],
])('%s', (_, messages, expiries) => {
  const callbacks = { onVerify: jest.fn(), onExpire: jest.fn(), onClose: jest.fn() };
  render(createElement(Captcha, { siteKey: 'key', baseUrl: 'https://a.example', language: 'en', ...callbacks }));

  for (const data of messages) fireEvent(screen.UNSAFE_getByType(WebView), 'message', { nativeEvent: { data } });
  act(() => jest.advanceTimersByTime(60_000));
  expect(callbacks.onExpire).toHaveBeenCalledTimes(expiries);
});
