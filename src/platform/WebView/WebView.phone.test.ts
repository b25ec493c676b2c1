import { act, render, screen, waitFor } from '@testing-library/react-native';
import { createElement } from 'react';
import { AppState, Linking } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { system } from '../system';
import { WebView } from '.';

test('a link that is no page goes to its app, unless the host refuses it', async () => {
  jest.mocked(Linking.canOpenURL).mockResolvedValue(true);
  const onShouldStartLoad = (url: string) => !url.startsWith('tavorin:');
  render(
    createElement(WebView, { accessibilityLabel: 'Terms', source: { uri: 'https://a.example' }, onShouldStartLoad }),
  );

  const { onShouldStartLoadWithRequest } = screen.getByLabelText('Terms').props;
  const addresses = ['https://b.example', 'tavorin://en/blog', 'mailto:help@a.example'];
  expect(addresses.map((url) => onShouldStartLoadWithRequest({ url }))).toEqual([true, false, false]);
  await waitFor(() => expect(jest.mocked(Linking.openURL).mock.calls).toEqual([['mailto:help@a.example']]));
});

test('on Android the host is asked about a link to a new window too', () => {
  jest.mocked(Linking.openURL).mockClear().mockResolvedValue(true);
  const onShouldStartLoad = (url: string) => url.startsWith('https://a.example');
  render(createElement(WebView, { source: { uri: 'https://a.example' }, onShouldStartLoad }));

  const { onOpenWindow } = screen.UNSAFE_getByType(NativeWebView).props;
  for (const targetUrl of ['https://b.example/?at=1', 'https://a.example/faq']) {
    onOpenWindow?.({ nativeEvent: { targetUrl } });
  }
  expect(jest.mocked(Linking.openURL).mock.calls).toEqual(system.isAndroid ? [['https://a.example/faq']] : []);
});

test('an error status counts as a failure to load, unless the host tells the two apart', () => {
  const [onError, onHttpError] = [jest.fn(), jest.fn()];
  const source = { uri: 'https://a.example' };
  for (const handlers of [{ onError }, { onError, onHttpError }]) {
    render(createElement(WebView, { source, ...handlers }));
    screen.UNSAFE_getByType(NativeWebView).props.onHttpError?.(undefined as never);
  }
  expect([onError.mock.calls.length, onHttpError.mock.calls.length]).toEqual([1, 1]);
});

test('a page whose process has ended gets a new view in the foreground, and fails if that ends at once', () => {
  const onError = jest.fn();
  render(createElement(WebView, { source: { uri: 'https://a.example' }, onError }));
  const view = () => screen.UNSAFE_getByType(NativeWebView);
  function endProcess(state: typeof AppState.currentState) {
    AppState.currentState = state;
    const { onRenderProcessGone, onContentProcessDidTerminate } = view().props;
    act(() => (system.isAndroid ? onRenderProcessGone : onContentProcessDidTerminate)?.(undefined as never));
  }

  const first = view();
  endProcess('background');
  expect(view() === first).toBe(true);
  act(() => jest.mocked(AppState.addEventListener).mock.lastCall?.[1]('active'));
  expect(view() === first).toBe(false);

  expect(onError).not.toHaveBeenCalled();
  endProcess('active');
  expect(onError).toHaveBeenCalledTimes(1);
});
