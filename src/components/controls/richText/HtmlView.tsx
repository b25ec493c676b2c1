import { type ReactNode, useRef, useState } from 'react';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { safeOpenURL } from '@/core/links';
import { getMessage, parseWebViewMessage, renderHTML } from '@/core/webPages';
import { WebView } from '@/platform/WebView';
import type { WebViewHandle } from '@/platform/WebView/interface';

/** Extra height for the page's margins, which its measured height leaves out. */
const EXTRA_HEIGHT = 50;

interface HtmlViewProps {
  /** The HTML as the service sends it, which the page sanitises. Without it nothing shows. */
  html: string | null | undefined;
  accessibilityLabel: string;
  fontSize?: number;
  /** Shown until the page has rendered. */
  placeholder?: ReactNode;
  /**
   * Called with a tapped link, in place of opening it. A link to the public web site begins with `tavorin://` in place
   * of the site's address. The type is "link" if the address contains "blog", as an article's does. Otherwise it is
   * "linkForBack", which asks the caller to offer the user a way back.
   */
  onLink?(url: string, type: 'link' | 'linkForBack'): void;
  /** Called with false while the user zooms or drags an image, when the surrounding list should not scroll. */
  onScrollEnabledChange?(isEnabled: boolean): void;
  /** Called when the page has failed to load. `wasShown` tells whether an earlier load had shown the content. */
  onError?(wasShown: boolean): void;
}

/** Rich text in the theme's colours, as tall as its content. */
export function HtmlView({
  html,
  accessibilityLabel,
  fontSize,
  placeholder,
  onLink,
  onScrollEnabledChange,
  onError,
}: HtmlViewProps) {
  const { colors, theme } = useThemeContext();
  const { t } = useLanguageContext();
  const webView = useRef<WebViewHandle>(null);
  const [height, setHeight] = useState(0);
  const page = renderHTML(html && `<div class="main">${html}</div>`, colors, false, fontSize);
  if (!page) return null;

  function receive(data: string) {
    const message = parseWebViewMessage(data);
    if (message?.type === 'success') setHeight((message.result ?? 0) + EXTRA_HEIGHT);
    if (message?.type === 'link' || message?.type === 'linkForBack') {
      if (onLink) onLink(message.result, message.type);
      else void safeOpenURL(t, message.result, colors);
    }
    if (message?.type === 'disableScroll') onScrollEnabledChange?.(false);
    if (message?.type === 'enableScroll') onScrollEnabledChange?.(true);
  }

  return (
    <>
      {height === 0 ? placeholder : null}
      <WebView
        ref={webView}
        source={{ html: page }}
        accessibilityLabel={accessibilityLabel}
        // A view without height isn't laid out, so its page would measure no height either.
        style={height === 0 ? { height: 1, opacity: 0 } : { height }}
        scrollEnabled={false}
        forceDarkOn={theme === 'dark'}
        onLoad={() => webView.current?.postMessage(getMessage())}
        onMessage={receive}
        onError={() => onError?.(height > 0)}
        onShouldStartLoad={() => false}
      />
    </>
  );
}
