import { useEffect, useState } from 'react';
import { fetchPoiCount, type PoiCount } from './api';
import { type PoiLocation, poiKinds } from './poiKinds';

/** By the kind's name. A kind that has never been answered is absent. */
export type PoiCounts = Readonly<Record<string, PoiCount>>;

/** Counts six kinds of points of interest side by side. Another area's counts stay until their own replace them. */
export function usePoiCounts({ CountryId, CityId, CountyId, DistrictId }: PoiLocation): PoiCounts {
  const [counts, setCounts] = useState<PoiCounts>({});

  useEffect(() => {
    const requests = new AbortController();
    for (const kind of poiKinds) {
      void fetchPoiCount(kind, { CountryId, CityId, CountyId, DistrictId }, requests.signal).then((count) => {
        if (!requests.signal.aborted) setCounts((held) => ({ ...held, [kind.name]: count }));
      });
    }
    return () => requests.abort();
  }, [CountryId, CityId, CountyId, DistrictId]);

  return counts;
}
