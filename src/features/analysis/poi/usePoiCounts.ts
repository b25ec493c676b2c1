import { useEffect, useState } from 'react';
import { useRetryOnReconnect } from '@/core/requests';
import { fetchPoiCount, type PoiCount } from './api';
import { type PoiLocation, poiKinds } from './poiKinds';

export interface PoiCounts {
  /** The keys are the kinds' names. A kind is absent until its first answer, and `null` if the request failed. */
  counts: Readonly<Record<string, PoiCount | null>>;
  hasFailed: boolean;
  retry(): void;
}

/** Counts six kinds of points of interest in parallel. The last area's counts stay until the new ones arrive. */
export function usePoiCounts({ CountryId, CityId, CountyId, DistrictId }: PoiLocation): PoiCounts {
  const [counts, setCounts] = useState<PoiCounts['counts']>({});
  const [retries, setRetries] = useState(0);

  useEffect(() => {
    const requests = new AbortController();
    for (const kind of poiKinds) {
      void fetchPoiCount(kind, { CountryId, CityId, CountyId, DistrictId }, requests.signal).then((count) => {
        if (!requests.signal.aborted) setCounts((held) => ({ ...held, [kind.name]: count }));
      });
    }
    return () => requests.abort();
  }, [CountryId, CityId, CountyId, DistrictId, retries]);

  function retry() {
    setCounts((held) => Object.fromEntries(Object.entries(held).filter(([, count]) => count)));
    setRetries(retries + 1);
  }
  const hasFailed = Object.values(counts).includes(null);
  useRetryOnReconnect(hasFailed, retry);

  return { counts, hasFailed, retry };
}
