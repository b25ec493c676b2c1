import { endpoints } from '@/core/endpoints';
import { serviceMilliseconds } from '@/core/format';
import {
  encodeText,
  get,
  getList,
  type PostOptions,
  post,
  rowsWith,
  UPLOAD_MS,
  withoutNullRows,
  withQuery,
} from '@/core/http';
import type { AgentRecord } from '@/core/records/agent';
import type { TrendRecord } from '@/core/records/trend';
import type {
  MethodComparable,
  ReportRecord,
  ValuationHistoryAnswer,
  ValuationHistoryEntry,
  ValuationRecord,
} from '@/core/records/valuation';
import { confirmWrite, type Step, UnconfirmedWriteError } from '@/core/requests';
import { withEveryMonth } from '@/features/analysis';
import { fetchProperty, inTurn, type PropertyId, storeProperty } from '@/services/storedProperty';
import type { PeriodRequest } from './card/cardRules';
import type { RealizedPriceRequest } from './realized/realizedPrice';
import type { ReportOrderRequest } from './reports/reportOrder';
import { photosOf } from './storedProperty';
import type { trendQueryOf } from './trend/trendQuery';

type Language = PostOptions['language'];

interface Outcome {
  Succsessful?: boolean;
}

const { valuation, immovable, trend } = endpoints;

export function fetchResults(id: PropertyId, signal: AbortSignal) {
  return getList<ValuationRecord>(valuation.detail + encodeText(id), { signal, silent: true });
}

/** Sorts a history by date. If an entry has no date, the service's order is kept. */
function oldestFirst(history: ValuationHistoryEntry[]): ValuationHistoryEntry[] {
  if (history.some((entry) => !entry.Date)) return history;
  return [...history].sort((a, b) => serviceMilliseconds(a.Date) - serviceMilliseconds(b.Date));
}

export async function fetchHistory(id: PropertyId, signal: AbortSignal) {
  const answer = await get<ValuationHistoryAnswer>(valuation.history + encodeText(id), {
    signal,
    silent: true,
    whenEmpty: {},
  });
  return answer && oldestFirst(withoutNullRows(answer).History ?? []);
}

export async function fetchAreaTrend(query: ReturnType<typeof trendQueryOf>, signal: AbortSignal) {
  const answer = await get<TrendRecord>(withQuery(trend.dynamicTrend, query), { signal, silent: true });
  return answer && withEveryMonth(answer);
}

export async function fetchSuggestedAgents(
  { countryId, propertyId, value }: { countryId?: number | null; propertyId: PropertyId; value: number },
  signal: AbortSignal,
) {
  const query = { Sort: 2, activePageNumber: 1, countryId, itemSize: 5, propertyId, radius: 1500, value };
  const url = withQuery(valuation.suggestedAgents, query);
  const answer = await get<{ Results?: AgentRecord[] | null }>(url, { signal, silent: true, whenEmpty: {} });
  return answer && rowsWith('Id', answer.Results);
}

export async function fetchMethodComparables({ PropertyId, ValuationId }: ValuationRecord) {
  const url = withQuery(trend.comparables, { propertyid: PropertyId, valuationid: ValuationId });
  const answer = await get<{ Comparables?: MethodComparable[] | null }>(url, { silent: true, whenEmpty: {} });
  return answer && (withoutNullRows(answer).Comparables ?? []);
}

export async function fetchReports(TasinmazId: number, UserId: string, signal: AbortSignal) {
  const url = withQuery(immovable.report, { TasinmazId, UserId });
  const answer = await get<{ Data?: ReportRecord[] | null }>(url, { signal, silent: true, whenEmpty: {} });
  // Leaves out reports without a status, because the app would wait for them for ever.
  return answer && (withoutNullRows(answer).Data ?? []).filter(({ Status }) => Status !== null && Status !== undefined);
}

export function recordVisit(valuationId: PropertyId, fingerPrint: string | null, language: Language) {
  const visit = { fingerPrint, url: 'mobile', screenName: 'valuation', valuationId };
  return post(endpoints.users.histories, visit, { language });
}

/** For writes whose answer has a success flag. Throws unless the service says that the write succeeded. */
async function succeeds(write: Promise<Outcome | null>): Promise<void> {
  if (!(await write)?.Succsessful) throw new UnconfirmedWriteError('The service did not report a success.');
}

/**
 * Chooses the valuation method that gives the property its value. Choices are sent one by one, so that the last one
 * wins.
 */
export function selectMethod(
  { PropertyId, ValuationId }: ValuationRecord,
  isRent: boolean,
  language: Language,
  step: Step,
): Promise<void> {
  const url = withQuery(valuation.select, { valuationId: ValuationId });
  const choice = { isSales: !isRent, valuationid: ValuationId };
  return inTurn(PropertyId, () => step(() => succeeds(post(url, choice, { language }))));
}

/**
 * Changes the property's list of photos. The list is loaded first, because the service accepts only whole lists and
 * another device may have changed it.
 */
export function changePhotoList(
  propertyId: number,
  change: (photos: string[]) => string[],
  language: Language,
  step: Step,
): Promise<void> {
  return storeProperty(propertyId, async () => {
    const latest = await step(() => fetchProperty(propertyId));
    if (!latest) throw new UnconfirmedWriteError('The list of photos could not be read.');
    const files = JSON.stringify(change(photosOf(latest.Files)));
    const fields = { files, propertyId };
    await step(() => succeeds(post(withQuery(immovable.files, fields), fields, { language })));
    return { Files: files };
  });
}

export async function uploadImage(
  image: { FileName: string; ImageBase64: string; Path: string },
  options: PostOptions,
) {
  const answer = await post<{ ImageUrl?: string | null }>(endpoints.imageUpload, image, {
    ...options,
    timeout: UPLOAD_MS,
  });
  if (!answer?.ImageUrl) throw new UnconfirmedWriteError('Failed to upload image: No URL returned.');
  return answer.ImageUrl;
}

export function saveNote(fields: { note: string; propertyId: number }, language: Language, step: Step): Promise<void> {
  return storeProperty(fields.propertyId, async () => {
    await step(() => confirmWrite(post(withQuery(immovable.note, fields), fields, { language })));
    return { Note: fields.note };
  });
}

export function saveValuationPeriod(request: PeriodRequest, language: Language, step: Step): Promise<void> {
  return storeProperty(request.propertyId, async () => {
    await step(() => confirmWrite(post(valuation.autoValuation.create, request, { language })));
    return { ValuationPeriod: request.valuationPeriod };
  });
}

/** Orders a report. If the answer is a text, it is a message for the user. */
export function orderReport(order: ReportOrderRequest, language: Language) {
  const { IsRent, Lang, UserId } = order;
  const url = withQuery(immovable.generateReport, { IsRent, Lang, UserId });
  return confirmWrite(post<string | object>(url, order, { language }));
}

export function reportRealizedPrice(report: RealizedPriceRequest, language: Language, step: Step) {
  const { date, propertyid, status, value } = report;
  const url = withQuery(immovable.updateState, { date, propertyid, status, value });
  return inTurn(propertyid, () => step(() => confirmWrite(post(url, report, { language }))));
}
