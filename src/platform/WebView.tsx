import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from './interfaces/webView';
import { frameStyle } from './webViewFrame';

const ANY_ORIGIN = ['*'];
const TRANSPARENT = { backgroundColor: 'transparent' };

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

  return (
    <NativeWebView<object>
      {...props}
      ref={view}
      containerStyle={frameStyle(style)}
      style={TRANSPARENT}
      originWhitelist={ANY_ORIGIN}
      allowsInlineMediaPlayback
      startInLoadingState={Boolean(props.renderLoading)}
      // Without a handler the page gets no channel, and iOS runs no injected script.
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onLoad={() => onLoad?.()}
      onError={() => onError?.()}
      onHttpError={() => onHttpError?.()}
      onShouldStartLoadWithRequest={({ url }) => url === 'about:blank' || (onShouldStartLoad?.(url) ?? true)}
    />
  );
}
