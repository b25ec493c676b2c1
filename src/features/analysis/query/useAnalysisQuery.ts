import { type Request, useRequest } from '@/core/requests';
import { type AnalysisTrigger, useAnalysisTrigger, useMapProgress } from './useAnalysisTrigger';

const LOADER_HOLD_MS = 250;

/** The state of a tab's request, for the list that shows the tab's cards. */
export interface AnalysisProgress {
  /** True during a refresh too. */
  isLoading: boolean;
  isRefreshing: boolean;
  /** The last request failed, or no place could be loaded. `refresh` tries again in both cases. */
  hasFailed: boolean;
  refresh(): void;
}

export function progressOf(
  trigger: AnalysisTrigger,
  request: Pick<Request<unknown>, 'isLoading' | 'hasFailed'>,
  hasAnswer: boolean,
): AnalysisProgress {
  const isWaitingForMap = !trigger.isLive && !hasAnswer;
  return {
    isLoading: request.isLoading || (isWaitingForMap && !trigger.hasNoPlace),
    isRefreshing: request.isLoading && trigger.isRefresh,
    hasFailed: request.hasFailed || trigger.hasNoPlace,
    refresh: trigger.refresh,
  };
}

export interface AnalysisQuery<Data> extends AnalysisProgress {
  /** Always belongs to the current query. It stays if repeating the query fails, but not after the map has moved. */
  data: Data | undefined;
}

interface Options<Query, Data> {
  /** Plain data. `undefined` while the map lacks what the request needs (see `canAskAbout`). */
  query: Query | undefined;
  /** `null` and an error both count as a failure. */
  load(query: Query, signal: AbortSignal): Promise<Data | null>;
  /** What the answer depends on besides the query. When it changes, the request is sent again. */
  revision?: unknown;
  /** Drawing or clearing a polygon sends no request. */
  ignoresPolygon?: boolean;
  /** Keeps the loader a moment longer, so that it doesn't just flicker before an answer from the cache. */
  holdsLoader?: boolean;
  /** Called with each answer that is not outdated, for instance to colour the map or to send an analytics event. */
  onAnswer?(data: Data): void;
}

/** An analysis tab's request about the place on the map. A paged tab builds on `useAnalysisTrigger` instead. */
export function useAnalysisQuery<Query extends object, Data>({
  query,
  load,
  revision,
  ignoresPolygon,
  holdsLoader,
  onAnswer,
}: Options<Query, Data>): AnalysisQuery<Data> {
  const trigger = useAnalysisTrigger(query, revision, ignoresPolygon);

  async function ask(signal: AbortSignal) {
    const answer = query ? await load(query, signal) : null;
    if (holdsLoader) await new Promise((resolve) => setTimeout(resolve, LOADER_HOLD_MS));
    return answer;
  }

  const request = useRequest(ask, { ...trigger.options, onSuccess: onAnswer });
  useMapProgress(request.isLoading);

  const { data } = request;
  return { data, ...progressOf(trigger, request, data !== undefined) };
}
