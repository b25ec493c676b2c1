import { endpoints } from '@/core/endpoints';
import { captchaHeaders, get, HttpError, withQuery } from '@/core/http';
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

/** Only the service's own "not found" says that a listing is gone. Every other failure gives no answer. */
export async function fetchListingDetail(query: ReturnType<typeof detailQuery>, signal: AbortSignal) {
  const options = { extraHeaders: await captchaHeaders(), signal };
  return get<ComparableDetailRecord>(withQuery(endpoints.listingDetail, query), options).catch((error: unknown) =>
    error instanceof HttpError && error.status === 404 ? NOT_FOUND : null,
  );
}

export async function fetchPriceHistory(TavorinId: ComparableDetailRecord['TavorinId'], signal: AbortSignal) {
  const url = withQuery(endpoints.trend.comparables, { TavorinId });
  const answer = await get<{ History?: PriceHistoryPoint[] | null }>(url, { silent: true, signal, whenEmpty: {} });
  return answer && (answer.History ?? []).filter((entry) => entry.Date && entry.Price);
}
