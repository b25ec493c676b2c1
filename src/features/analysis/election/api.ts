import { endpoints } from '@/core/endpoints';
import { get, withQuery } from '@/core/http';
import type { ElectionRecord } from '@/core/records/election';
import type { PlaceIds } from '../query/idsByLevel';

export function fetchElections(ids: PlaceIds, signal: AbortSignal) {
  return get<ElectionRecord[]>(withQuery(endpoints.trend.election, ids), { signal, silent: true, useCache: true });
}
