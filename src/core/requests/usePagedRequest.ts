import { useEffect, useState } from 'react';
import { useIsInBackgroundTab } from '../navigation/backgroundTab';
import { logRequestFailure } from './latestRequest';
import { useLatestRequest } from './useLatestRequest';
import { type Request, type RequestOptions, useRequest } from './useRequest';
import { useRetryOnReconnect } from './useRetryOnReconnect';
import { useStableHandler } from './useStableHandler';

/** One page of a list. Add to it whatever else the screen needs of the answer, such as a total. */
export interface Page<Row> {
  rows: Row[];
  hasMore: boolean;
}

type RowOf<Answer extends Page<unknown>> = Answer['rows'][number];

export interface PagedRequestOptions<Answer extends Page<unknown>> extends Omit<RequestOptions<Answer>, 'onSuccess'> {
  /** Identifies a row. When a list shifts, a later page can send the same row again, which is then listed once. */
  idOf?(row: RowOf<Answer>): unknown;
  /** Called after each page that is still wanted. */
  onSuccess?(answer: Answer, page: number): void;
}

export interface PagedRequest<Answer extends Page<unknown>> extends Omit<Request<Answer>, 'data' | 'setData'> {
  /** The rows of every page so far. */
  rows: RowOf<Answer>[];
  lastPage: Answer | undefined;
  hasMore: boolean;
  isLoadingMore: boolean;
  /** The next page could not be read. */
  hasNextPageFailed: boolean;
  /** Safe to call at any time, for example at every `onEndReached`. After a failure it asks for the same page again. */
  loadMore(): Promise<void>;
  setRows(update: (rows: RowOf<Answer>[]) => RowOf<Answer>[]): void;
}

interface Loaded<Answer extends Page<unknown>> {
  rows: RowOf<Answer>[];
  lastPage: Answer;
  pageCount: number;
}

const NO_ROWS: never[] = [];

function joinRows<Row>(held: Row[], added: Row[], idOf?: (row: Row) => unknown): Row[] {
  if (!idOf) return [...held, ...added];
  const ids = new Set(held.map(idOf));
  return [...held, ...added.filter((row) => !ids.has(idOf(row)))];
}

/**
 * `useRequest` for a list that grows page by page, counted from 1. A new key, a new revision or a `reload` starts again
 * at the first page. `error` and `hasFailed` concern only the first page. If a later page fails, the rows stay as they
 * are.
 */
export function usePagedRequest<Answer extends Page<unknown>>(
  loadPage: (page: number, signal: AbortSignal) => Promise<Answer | null>,
  { idOf, onSuccess, ...options }: PagedRequestOptions<Answer> = {},
): PagedRequest<Answer> {
  const { data, setData, ...first } = useRequest<Loaded<Answer>>(
    async (signal) => {
      const lastPage = await loadPage(1, signal);
      return lastPage && { rows: lastPage.rows, lastPage, pageCount: 1 };
    },
    { ...options, onSuccess: ({ lastPage }) => onSuccess?.(lastPage, 1) },
  );

  const isInBackground = useIsInBackgroundTab();
  const later = useLatestRequest();
  const [nextPage, setNextPage] = useState<'idle' | 'loading' | 'failed'>('idle');
  const canGrow = options.enabled !== false && !first.isLoading && !first.isRefreshing;

  // When the first page is loaded again, the later page that is still loading no longer fits and is cancelled.
  useEffect(() => {
    if (!canGrow) return;
    return () => {
      later.cancel();
      setNextPage('idle');
    };
  }, [canGrow, later]);

  const append = useStableHandler((lastPage: Answer | null, page: number) => {
    setNextPage(lastPage ? 'idle' : 'failed');
    if (!lastPage || !canGrow) return;
    setData((held) =>
      held?.pageCount === page - 1
        ? { rows: joinRows(held.rows, lastPage.rows, idOf), lastPage, pageCount: page }
        : held,
    );
    onSuccess?.(lastPage, page);
  });

  const loadMore = useStableHandler(async () => {
    if (isInBackground || !canGrow || !data?.lastPage.hasMore || later.isRunning()) return;
    const page = data.pageCount + 1;
    setNextPage('loading');
    await later.run((signal) => loadPage(page, signal), {
      onAnswer: (answer) => append(answer, page),
      onError(error) {
        setNextPage('failed');
        (options.onError ?? logRequestFailure)(error);
      },
    });
  });

  const hasNextPageFailed = canGrow && nextPage === 'failed';
  useRetryOnReconnect(hasNextPageFailed, loadMore);

  const setRows = useStableHandler((update: (rows: RowOf<Answer>[]) => RowOf<Answer>[]) => {
    setData((held) => held && { ...held, rows: update(held.rows) });
    if (!later.isRunning()) return;
    later.cancel();
    void loadMore();
  });

  return {
    ...first,
    rows: data?.rows ?? NO_ROWS,
    lastPage: data?.lastPage,
    hasMore: data?.lastPage.hasMore ?? false,
    isLoadingMore: canGrow && nextPage === 'loading',
    hasNextPageFailed,
    loadMore,
    setRows,
  };
}
