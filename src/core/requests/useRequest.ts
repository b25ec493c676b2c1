import { useEffect, useRef, useState } from 'react';
import { useIsInBackgroundTab } from '../navigation/backgroundTab';
import { type Load, logRequestFailure } from './latestRequest';
import { useLatestRequest } from './useLatestRequest';
import { useRetryOnReconnect } from './useRetryOnReconnect';
import { useStableHandler } from './useStableHandler';

export interface RequestOptions<Data> {
  /** Everything that the request depends on, as plain data, compared as JSON. A change sends the request anew. */
  key?: unknown;
  /**
   * Plain data. When it changes, the same request is sent again. `data` is kept until the key changes: during the
   * reload, if it fails, and while disabled.
   */
  revision?: unknown;
  /** While false, no request is sent. Each change to true sends one, even if `data` is still held. */
  enabled?: boolean;
  /** Milliseconds for which the key must rest before the request is sent. */
  debounce?: number;
  /**
   * Keeps the old `data` while a new key loads and while disabled, instead of clearing it. If the request for the new
   * key fails, the old key's data is dropped.
   */
  keepPreviousData?: boolean;
  /** Called after each answer that is still wanted, except `null`. */
  onSuccess?(data: Data): void;
  /** Without it a failure is logged. */
  onError?(error: unknown): void;
}

export interface Request<Data> {
  data: Data | undefined;
  /** What the last request threw. */
  error: unknown;
  /** The last request threw or returned `null`. It is sent again when the network comes back. */
  hasFailed: boolean;
  /**
   * The first answer for the present key and revision is awaited. This includes the first render, the debounce, and the
   * retry after a failure that left no `data`.
   */
  isLoading: boolean;
  /** A `reload` is under way. */
  isRefreshing: boolean;
  /**
   * Sends the request again at once. `data` stays meanwhile, and also if the request fails. Every render gets the same
   * function.
   */
  reload(): Promise<void>;
  /**
   * Changes the held answer, after a write for instance. A read that is under way is sent again, since its answer may
   * be older than the change. Every render gets the same function.
   */
  setData(update: (data: Data | undefined) => Data | undefined): void;
}

type State<Data> = Omit<Request<Data>, 'reload' | 'setData'> & {
  /** The key and its revision as JSON; `null` while disabled. */
  id: string | null;
  /** The key that `data` belongs to, as JSON. */
  dataKey?: string;
};

function stateFor<Data>(id: string | null, { data, dataKey }: Partial<State<Data>> = {}): State<Data> {
  return { id, data, dataKey, error: undefined, hasFailed: false, isLoading: id !== null, isRefreshing: false };
}

/**
 * Sends a request that depends on state, and holds its answer. A request is cancelled and changes nothing when a newer
 * one replaces it, when it is disabled, or when its component unmounts. A new key or a `reload` in a background tab
 * waits until the tab is selected.
 *
 *     const trend = useRequest((signal) => fetchTrend(query, signal), { key: query, debounce: 300 });
 */
export function useRequest<Data>(load: Load<Data | null>, options: RequestOptions<Data> = {}): Request<Data> {
  const { key, revision, enabled = true, debounce, keepPreviousData, onSuccess, onError = logRequestFailure } = options;
  const subject = JSON.stringify([key]);
  const wantedId = enabled ? JSON.stringify([key, revision]) : null;
  const isInBackground = useIsInBackgroundTab();
  const latest = useLatestRequest();
  const [stored, setState] = useState(() => stateFor<Data>(isInBackground ? null : wantedId));
  const id = isInBackground && enabled ? stored.id : wantedId;
  const owedReload = useRef<string | null>(null);

  // Reset while rendering, so that no frame shows the old key's answer as the new key's.
  const keepsData = keepPreviousData || (revision !== undefined && stored.dataKey === subject);
  const isLeftOver = id === null && !keepsData && stored.data !== undefined;
  const state = stored.id === id && !isLeftOver ? stored : stateFor<Data>(id, keepsData ? stored : undefined);
  if (state !== stored) setState(state);

  const settle = useStableHandler((asked: { id: string | null; key: string }, answer: Data | null, error?: unknown) => {
    if (asked.id !== id) return;
    setState((previous) => ({
      ...stateFor(id, {
        data: answer ?? (previous.dataKey === asked.key ? previous.data : undefined),
        dataKey: asked.key,
      }),
      isLoading: false,
      hasFailed: answer === null,
      error,
    }));
    if (error !== undefined) onError(error);
    else if (answer !== null) onSuccess?.(answer);
  });

  const loadNow = useStableHandler(load);
  const ask = useStableHandler((isDebounced: boolean) => {
    const asked = { id, key: subject };
    return latest.run(loadNow, {
      debounce: isDebounced ? debounce : 0,
      onAnswer: (answer) => settle(asked, answer),
      onError: (error) => settle(asked, null, error),
    });
  });

  useEffect(() => {
    if (id !== null) void ask(true);
    return latest.cancel;
  }, [id, ask, latest]);

  const reload = useStableHandler(async () => {
    if (!enabled) return;
    if (isInBackground) {
      owedReload.current = id;
      return;
    }
    setState((previous) => ({
      ...stateFor(id, previous),
      isLoading: previous.isLoading || previous.data === undefined,
      isRefreshing: true,
    }));
    await ask(false);
  });

  useEffect(() => {
    if (isInBackground) return;
    const isOwed = id !== null && owedReload.current === id;
    owedReload.current = null;
    if (isOwed) void reload();
  }, [isInBackground, id, reload]);

  useRetryOnReconnect(state.hasFailed, reload);

  const setData = useStableHandler<Parameters<Request<Data>['setData']>, void>((update) => {
    setState((previous) => ({ ...previous, data: update(previous.data) }));
    if (latest.isRunning()) void ask(false);
  });

  const { data, error, hasFailed, isLoading, isRefreshing } = state;
  return { data, error, hasFailed, isLoading, isRefreshing, reload, setData };
}
