import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  /** Arrives as a "message" event: on the page's window on iOS, on its document on Android. */
  postMessage(data: string): void;
}

/** Scripts and page storage are always on, and media may play inline. */
export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string };
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  /** A browser cannot inject into a page that is given by its address, unless `onHttpError` is given too. */
  injectedJavaScriptBeforeContentLoaded?: string;
  injectedJavaScript?: string;
  /** Keeps no cookies, cache or storage beyond the view. */
  incognito?: boolean;
  forceDarkOn?: boolean;
  scrollEnabled?: boolean;
  mixedContentMode?: 'never' | 'always';
  /** A browser keeps its own. */
  userAgent?: string;
  hideKeyboardAccessoryView?: boolean;
  /** Covers the view while a page loads. */
  renderLoading?(): ReactElement;
  /** A text that the page gave to `window.ReactNativeWebView.postMessage`. */
  onMessage?(data: string): void;
  onLoad?(): void;
  /** The page could not be loaded. */
  onError?(): void;
  /** The page's own answer had an error status. Without this a phone calls `onError`; a browser can't tell. */
  onHttpError?(): void;
  /**
   * Returning false keeps the view from going to the address. Otherwise an address that is no page, such as "tel:",
   * opens in its app. iOS asks for the frames inside a page too.
   */
  onShouldStartLoad?(url: string, isInnerFrame: boolean): boolean;
}
