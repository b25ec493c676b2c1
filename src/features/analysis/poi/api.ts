import { endpoints } from '@/core/endpoints';
import { getCaptcha, postForAnswer } from '@/core/http';
import { Countries, Levels } from '@/core/reference';
import type { PoiKind, PoiLocation } from './poiKinds';

export interface PoiCount {
  TotalCount?: number | null;
}

interface PoiAnswer extends PoiCount {
  Data?: { BrandId?: number | null }[] | null;
}

/** The service requires a position, but ignores it and finds the area by the ids. */
const ANY_POSITION = { Lat: 39, Long: 10, Level: Levels.County };

async function requestCount(kind: PoiKind, location: PoiLocation, signal: AbortSignal): Promise<PoiCount | null> {
  const { DistrictId, CountyId, CityId, CountryId } = location;
  const brands = CountryId === Countries.Spain || CountryId === Countries.Portugal ? kind.iberianBrands : undefined;
  const MultipleSearch = brands ? kind.searches.map((search) => ({ ...search, Brand: null })) : kind.searches;
  const captcha = await getCaptcha();

  const answer = await postForAnswer<PoiAnswer>(
    endpoints.poi,
    { MultipleSearch, ...ANY_POSITION, DistrictId, CountyId, CityId, CountryId, captcha },
    { captchaToken: captcha, signal, whenEmpty: { TotalCount: 0 } },
  );
  if (!brands || !answer?.Data) return answer;
  return { TotalCount: answer.Data.filter(({ BrandId }) => brands.includes(BrandId ?? 0)).length };
}

/** Returns `null` if the count cannot be loaded. Never throws. */
export async function fetchPoiCount(
  kind: PoiKind,
  location: PoiLocation,
  signal: AbortSignal,
): Promise<PoiCount | null> {
  try {
    return await requestCount(kind, location, signal);
  } catch (error) {
    console.warn(`Error fetching ${kind.name} POI:`, error);
    return null;
  }
}
