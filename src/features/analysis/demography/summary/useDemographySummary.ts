import { useLanguageContext } from '@/contexts';
import { type DemographySummaryItem, demographySummaryObject } from '@/core/domain/demographySummary';
import type { Levels } from '@/core/reference';
import { useRequest } from '@/core/requests';
import { fetchElections } from '../../election/api';
import type { PoiLocation } from '../../poi/poiKinds';
import type { PlaceIds } from '../../query/idsByLevel';
import { fetchDemography, fetchOrigins } from '../api';

/** The local election whose winner the summary names. */
const ELECTION_CODE = '2024yerelseçimbelediyebaşkanlığı';

export interface DemographySummary {
  /** Only the items that have a value. */
  items: DemographySummaryItem[];
  isLoading: boolean;
}

/** Returns what could be loaded, or `null` if all three requests fail. Throws if an answer can't be decrypted. */
async function fetchSources(ids: PlaceIds, signal: AbortSignal) {
  const demography = await fetchDemography(ids, signal);
  const origins = await fetchOrigins(ids, signal);
  const elections = await fetchElections(ids, signal);
  if (!demography && !origins && !elections) return null;
  return { demography, origins, election: elections?.find(({ Code }) => Code === ELECTION_CODE) };
}

/**
 * Who lives in an area, in up to six items. The last area's items stay, marked as loading, until the new ones arrive.
 */
export function useDemographySummary(location: PoiLocation, level: Levels): DemographySummary {
  const { t } = useLanguageContext();
  const ids: PlaceIds = {
    CityId: location.CityId ?? undefined,
    CountyId: location.CountyId ?? undefined,
    DistrictId: location.DistrictId ?? undefined,
    CountryId: location.CountryId ?? undefined,
    Level: level,
  };
  const { data, isLoading } = useRequest((signal) => fetchSources(ids, signal), {
    key: ids,
    keepPreviousData: true,
    onError: (error) => console.error('Error during getDemography decryption:', error),
  });

  const summary = data && demographySummaryObject(data.demography, data.origins, t, data.election);
  return { items: Object.values(summary ?? {}).filter(({ Value }) => Value), isLoading };
}
