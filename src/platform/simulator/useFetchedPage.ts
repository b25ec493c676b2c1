import { useEffect, useEffectEvent, useState } from 'react';
import type { WebViewProps } from '../WebView/interface';

/**
 * Fetches the HTML of a page whose HTTP status matters, for a frame to show. A frame that loads the page itself hides
 * the status, and no script can be injected.
 */
export function useFetchedPage({ source, onHttpError, onError }: WebViewProps): WebViewProps['source'] | undefined {
  const address = onHttpError && 'uri' in source ? source.uri : undefined;
  const [page, setPage] = useState<{ address: string; html: string }>();
  const report = useEffectEvent((isAnswered: boolean) => (isAnswered ? onHttpError?.() : onError?.()));

  useEffect(() => {
    if (!address) return;
    const request = new AbortController();
    fetch(address, { signal: request.signal })
      .then(async (response) => (response.ok ? setPage({ address, html: await response.text() }) : report(true)))
      .catch(() => request.signal.aborted || report(false));
    return () => request.abort();
  }, [address]);

  if (!address) return source;
  return page?.address === address ? { html: page.html } : undefined;
}
