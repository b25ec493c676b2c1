import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { useThemeContext } from '@/contexts';
import type { ValuationListItem } from '@/core/records/valuationList';
import { freshThumbnail, loadThumbnail, thumbnailKey } from './thumbnailCache';

/** How long a card waits before it asks for its picture, so that cards that are only scrolled past never ask. */
const DELAY_MS = 100;

/** Returns the URL of a street-view picture of the property, or undefined while there is none. */
export function useThumbnail({ Id, Latitude, Longitude, FinalValuation }: ValuationListItem): string | undefined {
  const { windowWidth } = useThemeContext();
  const subject = { Id, Latitude, Longitude, size: `${Math.round(windowWidth * 0.8 - 20)}x90` };
  const key = thumbnailKey(subject);
  // Kept with its key, because a recycled row must not show the picture of its previous property.
  const [shown, setShown] = useState<{ key: string; url: string | undefined }>();

  const load = useEffectEvent(async (signal: AbortSignal) => {
    const url = await loadThumbnail(subject, signal);
    if (!signal.aborted) setShown({ key, url });
  });

  useLayoutEffect(() => {
    const known = freshThumbnail(key);
    if (known) return setShown({ key, url: known.url });

    const request = new AbortController();
    const timer = setTimeout(() => load(request.signal), DELAY_MS);
    return () => {
      clearTimeout(timer);
      request.abort();
    };
  }, [key, FinalValuation?.CreateDate]);

  return shown?.key === key ? shown.url : undefined;
}
