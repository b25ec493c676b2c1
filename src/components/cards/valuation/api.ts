import { endpoints } from '@/core/endpoints';
import { get, withQuery } from '@/core/http';
import type { ValuationListItem } from '@/core/records/valuationList';

/** What a request for a street-view picture needs. */
export interface ThumbnailSubject extends Pick<ValuationListItem, 'Id' | 'Latitude' | 'Longitude'> {
  /** Width and height, as "292x90". */
  size: string;
}

export async function fetchThumbnail({ Id, Latitude, Longitude, size }: ThumbnailSubject, signal: AbortSignal) {
  const address = withQuery(endpoints.streetView, { lat: Latitude, lon: Longitude, propertyid: Id, size });
  const answer = await get<{ Url?: string | null }>(address, { signal, useCache: true });
  return answer?.Url ?? undefined;
}
