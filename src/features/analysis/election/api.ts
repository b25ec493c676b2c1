import { endpoints } from '@/core/endpoints';
import { getList, withQuery } from '@/core/http';
import type { ElectionRecord } from '@/core/records/election';
import type { PlaceIds } from '../query/idsByLevel';

export function fetchElections(ids: PlaceIds, signal: AbortSignal) {
  return getList<ElectionRecord>(withQuery(endpoints.trend.election, ids), { signal, silent: true, useCache: true });
}
