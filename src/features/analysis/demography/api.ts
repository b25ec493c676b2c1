import { getDecrypted } from '@/core/decryption';
import { endpoints } from '@/core/endpoints';
import { get, withoutNullRows, withQuery } from '@/core/http';
import type { DemographyRecord, ForeignSupplyRecord, OriginsRecord } from '@/core/records/demography';
import type { PlaceIds } from '../query/idsByLevel';

const quietly = (signal: AbortSignal) => ({ signal, silent: true, useCache: true });

/** Throws when the answer can't be decrypted. */
export async function fetchDemography(ids: PlaceIds, signal: AbortSignal) {
  const address = withQuery(endpoints.trend.demography, ids);
  const answer = await getDecrypted<DemographyRecord>(address, quietly(signal));
  return answer && withoutNullRows(answer);
}

export async function fetchOrigins(ids: PlaceIds, signal: AbortSignal) {
  const address = withQuery(endpoints.trend.fellowCountryMan, ids);
  const answer = await get<OriginsRecord>(address, { ...quietly(signal), whenEmpty: {} });
  return answer && withoutNullRows(answer);
}

/** Loads all that the cards show. Returns `null` if the first request fails, but not if only the others do. */
export async function fetchDemographyRecord(ids: PlaceIds, signal: AbortSignal): Promise<DemographyRecord | null> {
  const demography = await fetchDemography(ids, signal).catch(() => null);
  const FellowCountryman = await fetchOrigins(ids, signal);
  const ArabicResult = await get<ForeignSupplyRecord>(
    withQuery(endpoints.trend.arabicComparables, ids),
    quietly(signal),
  );
  return demography && { ...demography, FellowCountryman, ArabicResult };
}
