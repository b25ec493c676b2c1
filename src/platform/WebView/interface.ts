import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  /** The page receives the text as a "message" event: on the page's window on iOS, on its document on Android. */
  postMessage(data: string): void;
}

/** Scripts and page storage are always on, and media may play inline. */
export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string };
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  /** In a browser, this script and `injectedJavaScript` run only if `onHttpError` is given or `source` has `html`. */
  injectedJavaScriptBeforeContentLoaded?: string;
  injectedJavaScript?: string;
  /**
   * On iOS, nothing is kept once the view has closed. On Android, opening the view clears the cookies and the cache,
   * but page storage stays until `webStorage` clears it.
   */
  incognito?: boolean;
  forceDarkOn?: boolean;
  scrollEnabled?: boolean;
  mixedContentMode?: 'never' | 'always';
  /** Ignored in a browser, which always sends its own. */
  userAgent?: string;
  hideKeyboardAccessoryView?: boolean;
  /** Covers the view while a page loads. */
  renderLoading?(): ReactElement;
  /** A text that the page gave to `window.ReactNativeWebView.postMessage`. */
  onMessage?(data: string): void;
  /** Called again if the system has ended the page, which then starts from its source anew. */
  onLoad?(): void;
  /** The page could not be loaded. */
  onError?(): void;
  /**
   * The server returned the page with an error status. Without this handler, a phone calls `onError`, and a browser
   * does not notice the error.
   */
  onHttpError?(): void;
  /**
   * Return false to keep the view from opening the address. Otherwise an address that is no page, such as "tel:", opens
   * in its app. iOS calls this for the frames inside a page too.
   */
  onShouldStartLoad?(url: string, isInnerFrame: boolean): boolean;
}
