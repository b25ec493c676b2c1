import { endpoints } from '@/core/endpoints';
import { addParameters, del, type GetOptions, get, getList, Method, post, rowsWith, withQuery } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import type { AlertListItem, ReceivedAlert, SentAlert } from '@/core/records/alert';
import type { ComparableRecord, ComparableSearchResult } from '@/core/records/listing';
import { confirmWrite, type Page } from '@/core/requests';
import { responseCache } from '@/core/storage';
import { createListeners } from '@/platform/listeners';
import type { AlertListQuery } from './list/listQuery';

/** A link or a push message gives the id as a text. */
export type AlertId = number | string;

const MATCHES_PER_PAGE = 40;

const alertUrl = (Id: AlertId) => withQuery(endpoints.alert.add, { Id });

export async function fetchAlerts(query: AlertListQuery, options?: GetOptions) {
  const alerts = await getList<AlertListItem>(addParameters(endpoints.alert.list, query), options);
  return alerts && rowsWith('Id', alerts);
}

export function fetchAlert(id: AlertId, signal?: AbortSignal) {
  return get<ReceivedAlert>(alertUrl(id), { signal });
}

const savedAlerts = createListeners<SentAlert>();

/** Adds a listener that gets each alert the user has edited. */
export const onAlertSaved = savedAlerts.add;

const changes = createListeners<void>();
let revision = 0;

/** Counts the user's changes to their alerts. Components read it with `useAlertsRevision`. */
export const alertsRevision = () => revision;

export const onAlertsChanged = changes.add;

/** Announces the change even if the write fails, since the service may have carried it out all the same. */
async function announcing<Answer>(write: Promise<Answer>): Promise<Answer> {
  try {
    return await write;
  } finally {
    revision++;
    changes.emit();
  }
}

/** Creates the alert or, given its `Id`, updates it. Throws unless the service confirms that. */
export async function saveAlert(alert: SentAlert, language: LanguageOption): Promise<void> {
  const { AlertId } = await announcing(
    confirmWrite(post<{ AlertId?: number }>(endpoints.alert.add, alert, { language })),
  );
  if (alert.Id === undefined && !AlertId) throw new Error('The answer names no alert.');
  if (alert.Id === undefined) return;
  dropMatches(alert.Id);
  savedAlerts.emit(alert);
}

/** Flips an alert between on and off. Returns whether the service did so: it refuses for a while after each switch. */
export async function switchAlert(Id: number, language: LanguageOption): Promise<boolean> {
  const answer = await announcing(
    post<{ Succsessful?: boolean; success?: boolean }>(alertUrl(Id), { Id }, { language }),
  );
  return Boolean(answer?.Succsessful || answer?.success);
}

export function deleteAlert(id: number) {
  return announcing(del(alertUrl(id)));
}

/** The address of an alert's matches, without the page's number. */
const matchesUrl = (id: AlertId) => withQuery(endpoints.alert.filterMatch, { alertid: id, itemsize: MATCHES_PER_PAGE });

interface MatchesPage extends Page<ComparableRecord> {
  page: number;
  /** The alert has been deleted. */
  isGone: boolean;
}

const GONE: Partial<ComparableSearchResult> = {};

/** One page of an alert's matches; `null` for every failure. */
export async function fetchMatches(id: AlertId, page: number, signal: AbortSignal): Promise<MatchesPage | null> {
  const url = `${matchesUrl(id)}&activepagenumber=${page}`;
  const answer = await get<Partial<ComparableSearchResult>>(url, {
    signal,
    useCache: true,
    silent: true,
    whenEmpty: {},
    whenMissing: GONE,
  });
  if (!answer) return null;

  const rows = rowsWith('TavorinId', answer.Data);
  const hasMore = rows.length > 0 && page * MATCHES_PER_PAGE < (answer.ItemCount ?? 0);
  return { rows, page, hasMore, isGone: answer === GONE };
}

const droppedMatches = createListeners<AlertId>();

export const onMatchesDropped = droppedMatches.add;

export const removeCachedMatches = (id: AlertId) =>
  responseCache.removeByPrefix({ method: Method.GET, url: matchesUrl(id) });

/** Drops an alert's cached matches, which may be outdated. A screen that shows them reads them again. */
export function dropMatches(id: AlertId): void {
  removeCachedMatches(id);
  droppedMatches.emit(id);
}
