import { getDecrypted } from '@/core/decryption';
import type { demographySummaryObject } from '@/core/demographySummary';
import { endpoints } from '@/core/endpoints';
import { get, withQuery } from '@/core/http';
import { Levels } from '@/core/reference';

/** The local election whose winner the statistics name. */
const ELECTION_CODE = '2024yerelseçimbelediyebaşkanlığı';

type SummaryInputs = Parameters<typeof demographySummaryObject>;
type Election = NonNullable<SummaryInputs[3]> & { Code: string };

export type DistrictIds = Record<'CityId' | 'CountyId' | 'DistrictId' | 'CountryId', number>;

/** The three answers that a district's summary is made of. One that fails is missing; one that is garbled throws. */
export async function fetchDistrictStatistics(ids: DistrictIds, signal: AbortSignal) {
  const urlOf = (endpoint: string) => withQuery(endpoint, { ...ids, Level: Levels.District });
  const options = { useCache: true, silent: true, signal };

  const demography = await getDecrypted<SummaryInputs[0]>(urlOf(endpoints.trend.demography), options);
  const origins = await get<SummaryInputs[1]>(urlOf(endpoints.trend.fellowCountryMan), options);
  const elections = await get<Election[]>(urlOf(endpoints.trend.election), options);
  return { demography, origins, election: elections?.find(({ Code }) => Code === ELECTION_CODE) };
}
