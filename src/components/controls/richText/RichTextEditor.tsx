import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useThemeContext } from '@/contexts';
import { getMessage, parseWebViewMessage, renderHTMLForNotes } from '@/core/webPages';
import type { WebViewHandle } from '@/platform/interfaces/webView';
import { WebView } from '@/platform/WebView';

const HEIGHT = 350;

interface RichTextEditorProps {
  /** HTML. */
  value: string;
  accessibilityLabel: string;
  /** The sanitised HTML, a second after the last change. */
  onChange(html: string): void;
  onFocus?(): void;
  /** The page has answered. It never does when its scripts could not be loaded. */
  onReady?(): void;
  backgroundColor?: string;
  borderColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A small editor with bold and underline. */
export function RichTextEditor(props: RichTextEditorProps) {
  const { value, accessibilityLabel, onChange, onFocus, onReady, backgroundColor, borderColor, style } = props;
  const { colors, theme } = useThemeContext();
  const webView = useRef<WebViewHandle>(null);
  /** What the page holds as far as the app knows; nothing until it has loaded. */
  const pageText = useRef<string>(undefined);

  function show() {
    pageText.current = value;
    webView.current?.postMessage(getMessage(value));
  }

  useEffect(() => {
    // Echoing the page's own text would undo whatever was typed since it was sent.
    if (pageText.current !== undefined && pageText.current !== value) show();
  });

  function receive(data: string) {
    const message = parseWebViewMessage(data);
    if (message?.type === 'success') onReady?.();
    if (message?.type === 'focus') onFocus?.();
    if (message?.type === 'send') {
      pageText.current = message.result;
      onChange(message.result);
    }
  }

  return (
    <WebView
      ref={webView}
      source={{ html: renderHTMLForNotes(colors, HEIGHT, backgroundColor, borderColor) }}
      accessibilityLabel={accessibilityLabel}
      style={[{ height: HEIGHT }, style]}
      scrollEnabled={false}
      forceDarkOn={theme === 'dark'}
      onLoad={show}
      onMessage={receive}
    />
  );
}
