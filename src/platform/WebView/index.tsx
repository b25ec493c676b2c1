import { useImperativeHandle, useRef, useState } from 'react';
import { AppState, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { links } from '../links';
import { system } from '../system';
import type { WebViewProps } from './interface';
import { frameStyle } from './webViewFrame';

const ANY_ORIGIN = ['*'];
const TRANSPARENT = { backgroundColor: 'transparent' };
const PAGE_ADDRESS = /^(https?|about|blob|data):/i;

/** A page whose process ends again so soon in the foreground is itself to blame. */
const SOON_MS = 5000;

/** Opens a link in the app that handles it, such as the dialler. Its scheme must be in `config/openableLinks.ts`. */
async function openInOtherApp(url: string) {
  if (await links.canOpen(url)) await links.open(url);
}

const warnOfLink = (error: unknown) => console.warn('Failed to open a link of a web page:', error);

export function WebView({
  ref,
  style,
  onMessage,
  onLoad,
  onError,
  onHttpError,
  onShouldStartLoad,
  ...props
}: WebViewProps) {
  const view = useRef<NativeWebView<object>>(null);
  useImperativeHandle(ref, () => ({ postMessage: (data) => view.current?.postMessage(data) }));
  const [replacedAt, setReplacedAt] = useState(0);

  /**
   * The system ends the process of a page to save memory, mostly in the background. The page's view then stays blank for
   * good, so a new view takes its place. It waits for the foreground, as its own process would be ended just the same.
   */
  function replaceView() {
    const replace = () => setReplacedAt(Date.now());
    if (AppState.currentState === 'active') return Date.now() - replacedAt < SOON_MS ? onError?.() : replace();
    const comeback = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      comeback.remove();
      replace();
    });
  }

  function shouldLoad(url: string, isInnerFrame: boolean): boolean {
    if (url === 'about:blank') return true;
    if (onShouldStartLoad?.(url, isInnerFrame) === false) return false;
    if (PAGE_ADDRESS.test(url)) return true;
    // A telephone or mail link would replace the page with an error.
    openInOtherApp(url).catch(warnOfLink);
    return false;
  }

  /**
   * If a link opens a new window, Android does not call `shouldLoad`, and would pass the link to the system. So this
   * function calls `shouldLoad` first. On iOS, `shouldLoad` is called anyway, and the link opens in the same view.
   */
  function openWindow(url: string) {
    if (!shouldLoad(url, false)) return;
    links.open(url).catch(warnOfLink);
  }

  return (
    <NativeWebView<object>
      {...props}
      key={replacedAt}
      ref={view}
      containerStyle={frameStyle(style)}
      style={TRANSPARENT}
      originWhitelist={ANY_ORIGIN}
      allowsInlineMediaPlayback
      startInLoadingState={Boolean(props.renderLoading)}
      // The handler is always set: without one, the page cannot send messages, and iOS ignores `injectedJavaScript`.
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onLoad={() => onLoad?.()}
      onError={() => onError?.()}
      onHttpError={() => (onHttpError ?? onError)?.()}
      onContentProcessDidTerminate={replaceView}
      onRenderProcessGone={replaceView}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => shouldLoad(url, isTopFrame === false)}
      onOpenWindow={system.isAndroid ? ({ nativeEvent }) => openWindow(nativeEvent.targetUrl) : undefined}
      // An empty view replaces the library's error view, which lists error codes in English.
      renderError={() => <View />}
    />
  );
}
