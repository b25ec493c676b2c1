import { endpoints } from '@/core/endpoints';
import { getCaptcha, post } from '@/core/http';
import { Countries, Levels } from '@/core/reference';
import type { PoiKind, PoiLocation } from './poiKinds';

export interface PoiCount {
  TotalCount?: number;
}

interface PoiAnswer extends PoiCount {
  Data?: { BrandId: number }[] | null;
}

/** The service wants a position, but goes by the ids. */
const ANY_POSITION = { Lat: 39, Long: 10, Level: Levels.County };

async function requestCount(kind: PoiKind, location: PoiLocation, signal: AbortSignal): Promise<PoiCount | null> {
  const { DistrictId, CountyId, CityId, CountryId } = location;
  const brands = CountryId === Countries.Spain || CountryId === Countries.Portugal ? kind.iberianBrands : undefined;
  const MultipleSearch = brands ? kind.searches.map((search) => ({ ...search, Brand: null })) : kind.searches;
  const captcha = await getCaptcha();

  const answer = await post<PoiAnswer>(
    endpoints.poi,
    { MultipleSearch, ...ANY_POSITION, DistrictId, CountyId, CityId, CountryId, captcha },
    { captchaToken: captcha, signal },
  );
  if (!brands || !answer?.Data) return answer;
  return { TotalCount: answer.Data.filter(({ BrandId }) => brands.includes(BrandId)).length };
}

/** Never fails: a count that can't be had is 0. */
export async function fetchPoiCount(kind: PoiKind, location: PoiLocation, signal: AbortSignal): Promise<PoiCount> {
  try {
    return (await requestCount(kind, location, signal)) ?? { TotalCount: 0 };
  } catch (error) {
    console.warn(`Error fetching ${kind.name} POI:`, error);
    return { TotalCount: 0 };
  }
}
