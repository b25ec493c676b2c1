import { endpoints } from '@/core/endpoints';
import { del, get, withQuery } from '@/core/http';
import type { ValuationListItem } from '@/core/records/valuationList';
import { confirmWrite } from '@/core/requests';
import { announceValuationsChanged } from '@/services/valuationList';

/** What a street-view picture is asked for with. */
export interface ThumbnailSubject extends Pick<ValuationListItem, 'Id' | 'Latitude' | 'Longitude'> {
  /** Width and height, as "292x90". */
  size: string;
}

export async function fetchThumbnail({ Id, Latitude, Longitude, size }: ThumbnailSubject, signal: AbortSignal) {
  const address = withQuery(endpoints.streetView, { lat: Latitude, lon: Longitude, propertyid: Id, size });
  const answer = await get<{ Url?: string | null }>(address, { signal, useCache: true });
  return answer?.Url ?? undefined;
}

/** Rejects unless the service confirms it. */
export async function deleteValuation(id: number): Promise<void> {
  const answer = await confirmWrite(del<{ Succsessful?: boolean }>(withQuery(endpoints.immovable.detail, { id })));
  if (!answer.Succsessful) throw new Error('The service did not delete the valuation.');
  announceValuationsChanged({ deletedId: id });
}
