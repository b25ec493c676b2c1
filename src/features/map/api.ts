import { endpoints } from '@/core/endpoints';
import type { Coordinate } from '@/core/geometry';
import { get, post, postForAnswer } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import type { Levels } from '@/core/reference';
import type { PlaceIds } from '@/services/geography';
import type { LegalQueryBody, LegalQueryRecord } from './legal/notices';

export interface Visit {
  fingerPrint: string | null;
  ids: PlaceIds;
  coordinate: Coordinate | undefined;
  level: Levels;
}

/** Tells the service which place the user looked at. Never rejects. */
export async function setVisitHistory({ fingerPrint, ids, coordinate, level }: Visit, language: LanguageOption) {
  const geoInfo = {
    countryId: ids.countryId ?? 0,
    cityId: ids.cityId ?? 0,
    countyId: ids.countyId ?? 0,
    districtId: ids.districtId ?? 0,
    latitude: coordinate?.latitude,
    longitude: coordinate?.longitude,
    level,
  };
  try {
    await post(endpoints.users.histories, { fingerPrint, url: 'mobile', screenName: 'map', geoInfo }, { language });
  } catch (error) {
    console.error('Error during setVisitHistory:', error);
  }
}

/** Returns one row for each child region that has something to count. */
export async function fetchThematicRows(url: string, signal: AbortSignal): Promise<object[] | null> {
  const answer = await get<{ Data?: object[] | null }>(url, { useCache: true, signal, whenEmpty: {} });
  return answer && (answer.Data ?? []);
}

export async function fetchLegalNotices(body: LegalQueryBody): Promise<LegalQueryRecord[] | null> {
  const answer = await postForAnswer<LegalQueryRecord[]>(endpoints.legalQuery, body, { whenEmpty: [] });
  return Array.isArray(answer) ? answer : null;
}
