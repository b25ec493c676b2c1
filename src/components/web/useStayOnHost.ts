import { useRef } from 'react';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { safeOpenURL, webHostOf } from '@/core/links';
import type { WebViewProps } from '@/platform/WebView/interface';
import { withoutTokens } from './pageAddresses';

type Navigation = Pick<WebViewProps, 'onLoad' | 'onShouldStartLoad'>;

/**
 * Android grants the app's microphone and camera to whatever page a web view shows. So the view stays on the host that
 * it was opened on, or that its first load was redirected to. A link to any other host opens in the browser.
 */
export function useStayOnHost({ source, onLoad, onShouldStartLoad }: WebViewProps): Required<Navigation> {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const hasLoaded = useRef(false);
  const landedOn = useRef<string>(undefined);
  const openedOn = webHostOf('uri' in source ? source.uri : source.baseUrl);

  return {
    onLoad() {
      hasLoaded.current = true;
      onLoad?.();
    },
    onShouldStartLoad(url, isInnerFrame) {
      if (onShouldStartLoad?.(url, isInnerFrame) === false) return false;
      const host = webHostOf(url);
      if (!host || isInnerFrame) return true;
      if (!hasLoaded.current) landedOn.current = host;
      if (host === openedOn || host === landedOn.current) return true;
      void safeOpenURL(t, withoutTokens(url), colors);
      return false;
    },
  };
}
