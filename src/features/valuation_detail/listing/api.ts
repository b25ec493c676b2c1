import { endpoints } from '@/core/endpoints';
import { captchaHeaders, get, withQuery } from '@/core/http';
import type { ScreenParams } from '@/core/navigation';
import type { ComparableDetailRecord, PriceHistoryPoint } from '@/core/records/listing';

export function detailQuery(params: ScreenParams['ComparableDetail']) {
  const TavorinId = params.TavorinId || params.tavorinId;
  if (TavorinId) return { TavorinId };
  return {
    PropertyId: params.PropertyId ?? params.propertyId,
    Category: params.PropertyCategory ?? params.propertyCategory,
    ComparableId: params.ComparableId ?? params.comparableId,
  };
}

export async function fetchListingDetail(query: ReturnType<typeof detailQuery>, signal: AbortSignal) {
  return get<ComparableDetailRecord>(withQuery(endpoints.listingDetail, query), {
    extraHeaders: await captchaHeaders(),
    silent: true,
    signal,
  });
}

export async function fetchPriceHistory(TavorinId: ComparableDetailRecord['TavorinId'], signal: AbortSignal) {
  const url = withQuery(endpoints.trend.comparables, { TavorinId });
  const answer = await get<{ History?: PriceHistoryPoint[] | null }>(url, { silent: true, signal, whenEmpty: {} });
  return answer && (answer.History ?? []).filter((entry) => entry.Date && entry.Price);
}
