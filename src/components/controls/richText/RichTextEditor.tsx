import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useThemeContext } from '@/contexts';
import { getMessage, notesStyles, parseWebViewMessage, renderHTMLForNotes } from '@/core/webPages';
import { WebView } from '@/platform/WebView';
import type { WebViewHandle } from '@/platform/WebView/interface';
import { cutHtml } from './cutHtml';

const HEIGHT = 350;

export interface RichTextEditorHandle {
  /** What has been typed since the last `onChange`, for a host that cannot wait for the next. */
  getDraft(): string | undefined;
}

interface RichTextEditorProps {
  ref?: Ref<RichTextEditorHandle>;
  /** HTML. */
  value: string;
  accessibilityLabel: string;
  /** An edited text is cut to this length, markup included. */
  maxLength?: number;
  /** The sanitised HTML, a second after the last change. */
  onChange(html: string): void;
  onFocus?(): void;
  /** The page has answered. It never does when its scripts could not be loaded. */
  onReady?(): void;
  /** Covers the editor while its page loads. */
  renderLoading?(): ReactElement;
  backgroundColor?: string;
  borderColor?: string;
  style?: StyleProp<ViewStyle>;
}

const recolour = (page: WebViewHandle | null, styles: string) => page?.postMessage(getMessage(undefined, styles));

/** A small editor with bold and underline. */
export function RichTextEditor({
  ref,
  value,
  accessibilityLabel,
  maxLength,
  onChange,
  onFocus,
  onReady,
  renderLoading,
  backgroundColor,
  borderColor,
  style,
}: RichTextEditorProps) {
  const { colors, theme } = useThemeContext();
  const styles = notesStyles(colors, backgroundColor, borderColor);
  const [html] = useState(() => renderHTMLForNotes(HEIGHT, styles));
  const webView = useRef<WebViewHandle>(null);
  /** What the page holds as far as the app knows; nothing until it has loaded. */
  const pageText = useRef<string>(undefined);
  const draft = useRef<string>(undefined);

  useImperativeHandle(ref, () => ({ getDraft: () => draft.current }));

  function show(text: string) {
    pageText.current = text;
    webView.current?.postMessage(getMessage(text));
  }

  useEffect(() => {
    if (pageText.current !== undefined) recolour(webView.current, styles);
  }, [styles]);

  useEffect(() => {
    // While the user types, nothing replaces their text, not even what the page itself has sent a moment ago.
    if (draft.current !== undefined) return;
    if (pageText.current !== undefined && pageText.current !== value) show(value);
  });

  function receive(data: string) {
    const message = parseWebViewMessage(data);
    if (message?.type === 'success') onReady?.();
    if (message?.type === 'focus') onFocus?.();
    if (message?.type === 'draft') draft.current = cutHtml(message.result, maxLength);
    if (message?.type === 'send') {
      const text = cutHtml(message.result, maxLength);
      draft.current = undefined;
      pageText.current = text;
      if (text !== message.result) show(text);
      onChange(text);
    }
  }

  return (
    <WebView
      ref={webView}
      source={{ html }}
      accessibilityLabel={accessibilityLabel}
      style={[{ height: HEIGHT }, style]}
      scrollEnabled={false}
      forceDarkOn={theme === 'dark'}
      renderLoading={renderLoading}
      onLoad={() => {
        show(value);
        // The theme has changed while it was loading.
        if (!html.includes(styles)) recolour(webView.current, styles);
      }}
      onMessage={receive}
    />
  );
}
