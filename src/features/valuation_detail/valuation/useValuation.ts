import { useEffect, useEffectEvent, useReducer } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import type { ValuationHistoryEntry, ValuationRecord } from '@/core/records/valuation';
import { fetchLatestProperty, onNewValue, onStored, type PropertyId } from '@/services/storedProperty';
import { fetchHistory, fetchResults, recordVisit } from './api';
import { useHeldRead } from './useHeldRead';

export type Valuation = ReturnType<typeof useValuation>;

const NO_RESULTS: ValuationRecord[] = [];
const NO_HISTORY: ValuationHistoryEntry[] = [];

/** A property with its results and their history. */
export function useValuation(id: PropertyId) {
  const { user, currency } = useUserContext();
  const [reloads, reload] = useReducer((count: number) => count + 1, 0);
  /** Changes when everything on the screen has to be loaded again. */
  const loadKey = `${currency?.value} ${reloads}`;
  const record = useHeldRead((signal) => fetchLatestProperty(id, signal), loadKey);
  const resultsRead = useHeldRead((signal) => fetchResults(id, signal), loadKey);
  const historyRead = useHeldRead((signal) => fetchHistory(id, signal), loadKey);

  const { setHeld: setProperty } = record;
  useEffect(() => onStored(id, (changes) => setProperty((held) => held && { ...held, ...changes })), [id, setProperty]);

  const refresh = () => Promise.all([record, resultsRead, historyRead].map((read) => read.reload()));
  const onValued = useEffectEvent(() => void refresh());
  useEffect(() => onNewValue(id, onValued), [id]);

  const results = resultsRead.held ?? NO_RESULTS;
  const property = resultsRead.held && record.held;
  useVisitRecord(id, results);

  return {
    property,
    results,
    history: historyRead.held ?? NO_HISTORY,
    historyRead,
    loadKey,
    // The card shows whether the value has gone up or down as soon as it appears, so it waits for the history.
    isLoading: [record, resultsRead, historyRead].some(
      ({ isLoading, isRefreshing }) => isLoading && !(isRefreshing && property),
    ),
    hasFailed: record.hasFailed || resultsRead.hasFailed,
    isOwner: user !== null && String(property?.CreatorId) === String(user.information.id.value),
    reload,
    /**
     * `reloadProperty` loads only the property's record, and `refresh` loads everything. Neither shows placeholders.
     */
    reloadProperty: record.reload,
    refresh,
  };
}

/** Records a visit each time that results have loaded. */
function useVisitRecord(id: PropertyId, results: readonly ValuationRecord[]) {
  const { fingerPrint } = useUserContext();
  const { language } = useLanguageContext();

  const record = useEffectEvent(() =>
    recordVisit(id, fingerPrint, language).catch((error: unknown) => console.error('Error during setHistory:', error)),
  );
  useEffect(() => {
    if (results.length > 0) void record();
  }, [results]);
}
