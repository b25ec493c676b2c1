import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useThemeContext } from '@/contexts';
import { useRetryOnReconnect } from '@/core/requests';
import { getMessage, notesStyles, parseWebViewMessage, renderHTMLForNotes } from '@/core/webPages';
import { WebView } from '@/platform/WebView';
import type { WebViewHandle } from '@/platform/WebView/interface';
import { ReadFailure } from '../../lists/ReadFailure';
import { View } from '../../primitives/View';
import { cutHtml } from './cutHtml';

const HEIGHT = 350;

/** A script that never arrives holds the page up for minutes. */
const PATIENCE_MS = 60_000;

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
  /** The page has its scripts, which come over the network, and the text can be edited. */
  onReady?(): void;
  backgroundColor?: string;
  borderColor?: string;
}

const recolour = (page: WebViewHandle | null, styles: string) => page?.postMessage(getMessage(undefined, styles));

/** A small editor with bold and underline. One that can't be loaded says so, and can be tried again. */
export function RichTextEditor({
  ref,
  value,
  accessibilityLabel,
  maxLength,
  onChange,
  onFocus,
  onReady,
  backgroundColor,
  borderColor,
}: RichTextEditorProps) {
  const { colors, theme } = useThemeContext();
  const styles = notesStyles(colors, backgroundColor, borderColor);
  const [html] = useState(() => renderHTMLForNotes(HEIGHT, styles));
  const [phase, setPhase] = useState<'loading' | 'ready' | 'failed'>('loading');
  const webView = useRef<WebViewHandle>(null);
  /** What the page holds as far as the app knows; nothing until it has loaded. */
  const pageText = useRef<string>(undefined);
  const draft = useRef<string>(undefined);

  useImperativeHandle(ref, () => ({ getDraft: () => draft.current }));

  const isReady = phase === 'ready';
  const retry = () => setPhase('loading');
  useRetryOnReconnect(phase === 'failed', retry);
  useEffect(() => {
    if (phase !== 'loading') return;
    const timer = setTimeout(() => setPhase('failed'), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [phase]);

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
    if (message?.type === 'failure') setPhase('failed');
    if (message?.type === 'success') {
      setPhase('ready');
      onReady?.();
    }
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
    <View
      backgroundColor={isReady ? undefined : (backgroundColor ?? colors.inputBackground)}
      borderColor={isReady ? undefined : (borderColor ?? colors.borderSecond)}
      style={[frame.editor, !isReady && frame.waiting]}
    >
      {phase === 'loading' && <ActivityIndicator size="small" color={colors.textLight} style={frame.spinner} />}
      {phase === 'failed' ? (
        // Stands at the top, because on a phone the rest of the editor may be below the screen.
        <View>
          <ReadFailure onRetry={retry} />
        </View>
      ) : (
        <WebView
          ref={webView}
          source={{ html }}
          accessibilityLabel={accessibilityLabel}
          style={{ height: isReady ? HEIGHT : 0 }}
          scrollEnabled={false}
          forceDarkOn={theme === 'dark'}
          onLoad={() => {
            show(value);
            // The theme may have changed while the page was loading.
            if (!html.includes(styles)) recolour(webView.current, styles);
          }}
          onMessage={receive}
          onError={() => setPhase('failed')}
        />
      )}
    </View>
  );
}

const frame = StyleSheet.create({
  editor: { height: HEIGHT },
  waiting: { borderWidth: 1, borderRadius: 10 },
  spinner: { marginTop: 40 },
});
