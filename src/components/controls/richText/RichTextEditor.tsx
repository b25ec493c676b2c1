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

/** How long the editor waits for its page. A script that never arrives would delay the page for minutes. */
const PATIENCE_MS = 60_000;

export interface RichTextEditorHandle {
  /** Returns the whole text if it was edited since the last `onChange`, for a caller that can't wait for the next. */
  getDraft(): string | undefined;
}

interface RichTextEditorProps {
  ref?: Ref<RichTextEditorHandle>;
  /** The text, as HTML. */
  value: string;
  accessibilityLabel: string;
  /** The greatest length of an edited text, markup included. Longer texts are cut. */
  maxLength?: number;
  /** Called with the sanitised HTML, a second after the last change. */
  onChange(html: string): void;
  onFocus?(): void;
  /** Called when the page has loaded its scripts from the network, and the text can be edited. */
  onReady?(): void;
  backgroundColor?: string;
  borderColor?: string;
}

const recolour = (page: WebViewHandle | null, styles: string) => page?.postMessage(getMessage(undefined, styles));

/** A small editor with bold and underline. If it can't be loaded, it says so and offers to try again. */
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
  /** The text that the page last showed or sent, as far as the app knows. Undefined until the page has loaded. */
  const pageText = useRef<string>(undefined);
  /** What the page has not sent yet, and the `value` over which it was typed. */
  const draft = useRef<{ text: string; over: string }>(undefined);

  useImperativeHandle(ref, () => ({ getDraft: () => draft.current?.text }));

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
    // While the user types, nothing may replace their text, not even an older text that the page itself has sent.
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
    if (message?.type === 'draft') draft.current = { text: cutHtml(message.result, maxLength), over: value };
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
        // The failure shows at the top, because on a phone the rest of the editor may be below the screen's edge.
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
            // A page that the system has ended can no longer hand back what was typed last. If `value` has changed since,
            // the host has taken that with `getDraft`, and may have gone on from there.
            const typed = draft.current?.over === value ? draft.current.text : undefined;
            draft.current = undefined;
            show(typed ?? value);
            if (typed !== undefined) onChange(typed);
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
