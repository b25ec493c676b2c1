import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { type MarkerGroup, useMapContext } from '@/contexts';
import { useToday } from '@/core/device';
import { Levels } from '@/core/reference';
import { usePagedRequest } from '@/core/requests';
import { type ListedPlace, listedPlace } from './listedPlace';
import { useTabFocus } from './useTabFocus';

const PAGE_SIZE = 40;
const MOST_PAGES = 10;

const screenNames = { agents: 'Agents', investment: 'Investment', valuations: 'Valuations' } as const;

export interface PlacePageRequest {
  place: ListedPlace;
  /** The page's number, starting at 1. */
  page: number;
  pageSize: number;
  /** The page is read again, so a cached answer must not be used. */
  clearCache: boolean;
  /** A failure needs no message, because rows already show and the failure is reported beside them. */
  silent: boolean;
  signal: AbortSignal;
}

/** One page of records. Extend it with any other part of the answer that `onLoaded` needs. */
export interface PlacePage<Row> {
  rows: Row[];
  total: number;
}

type RowOf<Page extends PlacePage<unknown>> = Page['rows'][number];

interface PlaceListOptions<Page extends PlacePage<unknown>> {
  tab: keyof typeof screenNames;
  /** What the query depends on besides the place, as plain data. When it changes, the first page is loaded again. */
  key: unknown;
  /**
   * Plain data. When it changes, and on a new day, the listed pages are loaded again, and the list stays as it is
   * meanwhile.
   */
  revision?: unknown;
  enabled?: boolean;
  /** Loads a page. Return null or reject after a failure. For a place without records, return a page without rows. */
  loadPage(request: PlacePageRequest): Promise<Page | null>;
  idOf(row: RowOf<Page>): string | number;
  /**
   * Returns the map's markers for the rows. They replace earlier ones of their group. While the map shows a county or a
   * larger place, `rows` is empty.
   */
  markersOf(rows: RowOf<Page>[]): MarkerGroup;
  /** Called after each page that was added to the list, with the number of rows loaded so far. */
  onLoaded?(page: Page, rowCount: number): void;
}

export interface PlaceListState<Row> {
  rows: Row[];
  idOf(row: Row): string | number;
  /** The first page is being loaded. */
  isLoading: boolean;
  isRefreshing: boolean;
  /** The list could not be loaded or reloaded. The rows of an earlier read, if there are any, still show. */
  hasFailed: boolean;
  hasMore: boolean;
  hasNextPageFailed: boolean;
  loadMore(): void;
  /** For the pull to refresh. Ignored while a page is loading. */
  refresh(): void;
  /** Loads all listed pages again. If no rows are listed, it loads the first page. */
  reload(): void;
  /** Changes the rows after a write, such as a deletion. Every render gets the same function. */
  setRows(update: (rows: Row[]) => Row[]): void;
}

const rowsUpTo = (page: number, { rows }: PlacePage<unknown>) => (page - 1) * PAGE_SIZE + rows.length;

/** Loads the records of the map's place for a main tab, page by page, and shows them on the map. */
export function usePlaceList<Page extends PlacePage<unknown>>(
  options: PlaceListOptions<Page>,
): PlaceListState<RowOf<Page>> {
  const { tab, key, revision, enabled, loadPage, idOf, markersOf, onLoaded } = options;
  const { breadcrumbs, activeTab, updateMarkers, setIsThematicLoading } = useMapContext();
  const place = listedPlace(breadcrumbs);

  const isPulled = useRef(false);
  /** Tells `load` what is listed. `load` can't read `rows` and `lastPage` itself, which are declared after it. */
  const listed = useRef({ hasRows: false, pageCount: 0 });

  async function load(turn: number, signal: AbortSignal) {
    const isPull = isPulled.current;
    isPulled.current = false;
    const { hasRows, pageCount } = listed.current;
    const isReread = turn === 1 && hasRows;
    const [clearCache, silent] = [isPull || isReread, isReread && !isPull];

    // A silent reload reads all listed pages, so that the user keeps their place in a long list. A pull reads only the
    // first page.
    const first = turn === 1 ? 1 : pageCount + 1;
    const page = silent ? pageCount : first;
    const answers = await Promise.all(
      Array.from({ length: page - first + 1 }, (_, index) =>
        loadPage({ place, page: first + index, pageSize: PAGE_SIZE, clearCache, silent, signal }),
      ),
    );
    const answer = answers.at(-1);
    if (!answer || answers.includes(null)) return null;

    const hasMore = page < MOST_PAGES && answer.rows.length > 0 && rowsUpTo(page, answer) < answer.total;
    const rows: RowOf<Page>[] = answers.flatMap((each) => each?.rows ?? []);
    // A row that has just moved to the next page can be in two answers. It is listed once.
    return { rows: [...new Map(rows.map((row) => [idOf(row), row])).values()], hasMore, answer, page };
  }

  const {
    rows,
    lastPage,
    isRefreshing,
    isLoadingMore,
    hasFailed,
    hasMore,
    hasNextPageFailed,
    loadMore,
    reload,
    setRows,
    ...request
  } = usePagedRequest(load, {
    key: [place, key],
    revision: [revision, useToday()],
    enabled,
    idOf,
    onSuccess: ({ answer, page }) => onLoaded?.(answer, rowsUpTo(page, answer)),
  });

  useLayoutEffect(() => {
    listed.current = { hasRows: rows.length > 0, pageCount: lastPage?.page ?? 0 };
  }, [rows, lastPage]);

  const isLoading = request.isLoading && rows.length === 0;

  useTabFocus(screenNames[tab]);

  const isInFront = activeTab.value === tab;
  const isOnMap = isInFront && place.level === Levels.District;
  const isBusy = request.isLoading || isRefreshing || isLoadingMore;

  useEffect(() => {
    if (!isOnMap || !isBusy) return;
    setIsThematicLoading(true);
    return () => setIsThematicLoading(false);
  }, [isOnMap, isBusy, setIsThematicLoading]);

  const showOnMap = useEffectEvent((listed: RowOf<Page>[]) => updateMarkers(markersOf(listed), { replace: true }));
  useEffect(() => {
    if (isOnMap) showOnMap(rows);
  }, [isOnMap, rows]);
  // Above the district level, the map shows coloured regions and no markers. So this removes the markers of the list's
  // group, whether the list or another screen has left them.
  useEffect(() => {
    if (isInFront && !isOnMap) showOnMap([]);
  }, [isInFront, isOnMap]);

  return {
    rows,
    idOf,
    isLoading,
    // While there are no rows, placeholders show that the list is loading, so the refresh spinner isn't needed.
    isRefreshing: isRefreshing && !isLoading,
    hasFailed,
    hasMore,
    hasNextPageFailed,
    loadMore,
    refresh() {
      if (isBusy || enabled === false) return;
      isPulled.current = true;
      void reload();
    },
    reload,
    setRows,
  };
}
