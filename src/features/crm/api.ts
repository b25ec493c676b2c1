import { endpoints } from '@/core/endpoints';
import { get, getList, Method, rowsWith, withQuery } from '@/core/http';
import type { AlertListItem } from '@/core/records/alert';
import type { SharedListRecord } from '@/core/records/contact';
import type { ComparableRecord, ComparableSearchResult } from '@/core/records/listing';
import type { ValuationListAnswer } from '@/core/records/valuationList';
import { responseCache } from '@/core/storage';

const urls = endpoints.contacts;

/** Leaves out repeated rows: the service may send a row twice. */
function distinct<Row extends object>(id: keyof Row, rows: (Row | null)[] | null | undefined): Row[] {
  return [...new Map(rowsWith(id, rows).map((row) => [row[id], row])).values()];
}

/** Loads the lists that were sent to the contact. Returns one row for each listing of each list. */
export function fetchSharedLists(contactId: number, signal: AbortSignal) {
  return getList<SharedListRecord>(withQuery(urls.shared, { contactId }), { signal });
}

export async function getSharedList(sharedId: string, signal: AbortSignal) {
  const answer = await get<{ Comparables?: ComparableRecord[] | null }>(withQuery(urls.shared, { sharedId }), {
    signal,
    whenEmpty: {},
  });
  return answer && distinct('TavorinId', answer.Comparables);
}

/** The listings that were published with this phone number. */
export async function fetchListingsByPhone(phone: string, signal: AbortSignal) {
  const url = withQuery(endpoints.comparable.searchByPhone, { phone: phone.replaceAll('+', '') });
  const answer = await get<Partial<ComparableSearchResult>>(url, { signal, silent: true, whenEmpty: {} });
  return answer && distinct('TavorinId', answer.Data);
}

const portfolioUrl = (contactId: number) => withQuery(urls.contactPortfolio, { contactId });

/** The answer is cached for the day, until `forgetPortfolio` or a change to the valuations clears it. */
export async function fetchPortfolio(contactId: number, signal: AbortSignal) {
  const answer = await get<ValuationListAnswer>(portfolioUrl(contactId), { signal, useCache: true, whenEmpty: {} });
  return answer && distinct('Id', answer.Properties);
}

export function forgetPortfolio(contactId: number): void {
  responseCache.remove({ url: portfolioUrl(contactId), method: Method.GET });
}

export async function fetchContactAlerts(contactId: number, signal?: AbortSignal) {
  const alerts = await getList<AlertListItem>(withQuery(urls.alarm, { contactId }), { signal });
  return alerts && distinct('Id', alerts);
}
