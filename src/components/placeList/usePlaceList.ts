import { useEffect, useEffectEvent, useState } from 'react';
import { type MarkerGroup, useMapContext } from '@/contexts';
import { Levels } from '@/core/reference';
import { logRequestFailure, usePagedRequest } from '@/core/requests';
import { type ListedPlace, listedPlace } from './listedPlace';
import { useTabFocus } from './useTabFocus';

const PAGE_SIZE = 40;
const MOST_PAGES = 10;

const screenNames = { agents: 'Agents', investment: 'Investment', valuations: 'Valuations' } as const;

export interface PlacePageRequest {
  place: ListedPlace;
  /** From 1. */
  page: number;
  pageSize: number;
  /** The user pulled to refresh, so a cached answer will not do. */
  clearCache: boolean;
  signal: AbortSignal;
}

/** Add to it whatever else `onLoaded` needs of the answer. */
export interface PlacePage<Row> {
  rows: Row[];
  total: number;
}

type RowOf<Page extends PlacePage<unknown>> = Page['rows'][number];

interface PlaceListOptions<Page extends PlacePage<unknown>> {
  tab: keyof typeof screenNames;
  /** What the query depends on beside the place, as plain data. A change starts again at the first page. */
  key: unknown;
  enabled?: boolean;
  loadPage(request: PlacePageRequest): Promise<Page | null>;
  idOf(row: RowOf<Page>): string | number;
  /** Shown on the map from a district down, in place of the group's earlier ones. */
  markersOf(rows: RowOf<Page>[]): MarkerGroup;
  /** After each page that counts, with the number of rows loaded so far. */
  onLoaded?(page: Page, rowCount: number): void;
}

export interface PlaceListState<Row> {
  rows: Row[];
  idOf(row: Row): string | number;
  /** The first page is on its way. */
  isLoading: boolean;
  isRefreshing: boolean;
  hasMore: boolean;
  loadMore(): void;
  /** The user's pull. Ignored while a page loads. */
  refresh(): void;
  /** Starts again at the first page, as after a deletion. */
  reload(): void;
}

interface LoadedPage<Page extends PlacePage<unknown>> {
  rows: RowOf<Page>[];
  hasMore: boolean;
  answer?: Page;
}

const rowsUpTo = (page: number, { rows }: PlacePage<unknown>) => (page - 1) * PAGE_SIZE + rows.length;

/** A page that fails ends the list, and leaves it the rows that it has. */
async function loadOrEnd<Page extends PlacePage<unknown>>(
  loadPage: PlaceListOptions<Page>['loadPage'],
  request: PlacePageRequest,
): Promise<LoadedPage<Page>> {
  const answer = await loadPage(request).catch(logRequestFailure);
  if (!answer) return { rows: [], hasMore: false };

  const { page } = request;
  const hasMore = page < MOST_PAGES && answer.rows.length > 0 && rowsUpTo(page, answer) < answer.total;
  return { rows: answer.rows, hasMore, answer };
}

/** The records of the place that the map shows, for a main tab: loads them page by page and puts them on the map. */
export function usePlaceList<Page extends PlacePage<unknown>>(
  options: PlaceListOptions<Page>,
): PlaceListState<RowOf<Page>> {
  const { tab, key, enabled, loadPage, idOf, markersOf, onLoaded } = options;
  const { breadcrumbs, activeTab, updateMarkers, setIsThematicLoading } = useMapContext();
  const place = listedPlace(breadcrumbs);

  const subject = JSON.stringify([breadcrumbs, key]);
  const [stored, setRound] = useState({ subject, number: 0, isPulled: false });
  const round = stored.subject === subject ? stored : { subject, number: stored.number + 1, isPulled: false };
  if (round !== stored) setRound(round);
  const startAgain = (isPulled: boolean) => setRound((last) => ({ ...last, number: last.number + 1, isPulled }));

  const { rows, isLoading, isLoadingMore, hasMore, loadMore } = usePagedRequest(
    (page, signal) =>
      loadOrEnd(loadPage, { place, page, pageSize: PAGE_SIZE, clearCache: round.isPulled && page === 1, signal }),
    {
      key: round.number,
      enabled,
      idOf,
      onSuccess: ({ answer }, page) => answer && onLoaded?.(answer, rowsUpTo(page, answer)),
    },
  );

  useTabFocus(screenNames[tab]);

  const isInFront = activeTab.value === tab;
  const isOnMap = isInFront && place.level === Levels.District;
  const isBusy = isLoading || isLoadingMore;

  useEffect(() => {
    if (!isOnMap || !isBusy) return;
    setIsThematicLoading(true);
    return () => setIsThematicLoading(false);
  }, [isOnMap, isBusy, setIsThematicLoading]);

  const showOnMap = useEffectEvent((listed: RowOf<Page>[]) => updateMarkers(markersOf(listed), { replace: true }));
  useEffect(() => {
    if (isOnMap && !isLoading) showOnMap(rows);
  }, [isOnMap, isLoading, rows]);
  // Higher up the map is coloured instead. It would zoom in on pins that another screen has left in the group.
  useEffect(() => {
    if (isInFront && !isOnMap) showOnMap([]);
  }, [isInFront, isOnMap]);

  return {
    rows,
    idOf,
    isLoading,
    isRefreshing: isLoading && round.isPulled,
    hasMore,
    loadMore,
    refresh: () => {
      if (!isBusy) startAgain(true);
    },
    reload: () => startAgain(false),
  };
}
