import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { simulator } from '../simulator';
import { showNotice } from '../simulator/notices';
import { hasPage } from '../simulator/page';
import { useFetchedPage } from '../simulator/useFetchedPage';
import { type BridgeMessage, withBridge } from '../simulator/webViewBridge';
import { system } from '../system';
import type { WebViewProps } from './interface';
import { frameStyle } from './webViewFrame';

const SANDBOX = 'allow-scripts allow-forms allow-modals';

/**
 * A framed page keeps its own origin only if that differs from the app's. With the app's origin, it could read the
 * app's storage.
 */
function frameAttributes({ source, ...scripts }: WebViewProps) {
  if ('html' in source) return { srcDoc: withBridge(source.html, scripts, system.isAndroid), sandbox: SANDBOX };
  const isForeign = hasPage && /^https?:/.test(source.uri) && URL.parse(source.uri)?.origin !== location.origin;
  return { src: source.uri, sandbox: isForeign ? `${SANDBOX} allow-same-origin` : SANDBOX };
}

export function WebView(props: WebViewProps) {
  const source = useFetchedPage(props);
  return source ? (
    <Frame {...props} source={source} />
  ) : (
    <View style={frameStyle(props.style)}>{props.renderLoading?.()}</View>
  );
}

function Frame({ ref, ...props }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const attributes = frameAttributes(props);
  const page = attributes.srcDoc ?? attributes.src;
  const [loadedPage, setLoadedPage] = useState<string>();
  const [ends, setEnds] = useState(0);
  useEffect(() => simulator.on('pageEnd', () => setEnds((count) => count + 1)), []);

  useImperativeHandle(ref, () => ({ postMessage: (data) => frame.current?.contentWindow?.postMessage(data, '*') }));

  const receive = useEffectEvent(({ source, data: message }: MessageEvent<BridgeMessage | null>) => {
    if (!source || source !== frame.current?.contentWindow) return;
    if (message?.webView === 'message') props.onMessage?.(message.data);
    if (message?.webView === 'navigate' && (props.onShouldStartLoad?.(message.data, false) ?? true)) {
      simulator.record('webView.navigate', message.data);
      showNotice(`The web view goes to ${message.data}`);
    }
  });

  useEffect(() => {
    if (!hasPage) return;
    const listener = (event: MessageEvent) => receive(event);
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  function finishLoading() {
    setLoadedPage(page);
    if (simulator.read('failures').webView) props.onError?.();
    else props.onLoad?.();
  }

  return (
    <View style={frameStyle(props.style)}>
      <iframe
        {...attributes}
        // Each page gets a new frame. In the same frame, every page would be added to the browser's history.
        key={`${ends} ${page}`}
        ref={frame}
        title={props.accessibilityLabel ?? 'Web view'}
        scrolling={props.scrollEnabled === false ? 'no' : undefined}
        style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
        onLoad={finishLoading}
      />
      {loadedPage !== page && props.renderLoading ? (
        <View style={StyleSheet.absoluteFill}>{props.renderLoading()}</View>
      ) : null}
    </View>
  );
}
