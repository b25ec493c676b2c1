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

export const NOT_FOUND = 'notFound';

/**
 * Returns `NOT_FOUND` only if the service itself says that the listing does not exist, and `null` for any other
 * failure.
 */
export async function fetchListingDetail(query: ReturnType<typeof detailQuery>, signal: AbortSignal) {
  return get<ComparableDetailRecord | typeof NOT_FOUND>(withQuery(endpoints.listingDetail, query), {
    extraHeaders: await captchaHeaders(),
    silent: true,
    whenMissing: NOT_FOUND,
    signal,
  });
}

export async function fetchPriceHistory(TavorinId: ComparableDetailRecord['TavorinId'], signal: AbortSignal) {
  const url = withQuery(endpoints.trend.comparables, { TavorinId });
  const answer = await get<{ History?: PriceHistoryPoint[] | null }>(url, { silent: true, signal, whenEmpty: {} });
  return answer && (answer.History ?? []).filter((entry) => entry.Date && entry.Price);
}
