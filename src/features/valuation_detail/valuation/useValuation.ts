import { useEffect, useEffectEvent, useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import type { PropertyRecord } from '@/core/records/property';
import type { ValuationHistoryEntry, ValuationRecord } from '@/core/records/valuation';
import { useLatestRequest, useRequest, useRetryOnReconnect } from '@/core/requests';
import { announceStored, fetchProperty, onStored, type PropertyId, withChanges } from '@/services/storedProperty';
import { fetchHistory, fetchResults, recordVisit } from './api';

export type Valuation = ReturnType<typeof useValuation>;

async function fetchValuedProperty(id: PropertyId, signal: AbortSignal) {
  const reads = Promise.all([fetchResults(id, signal), fetchProperty(id, signal)]);
  const [[results, property], changes] = await withChanges(id, reads);
  return results && property && { results, property: { ...property, ...changes } };
}

/** A property with its results and their history. A load that fails leaves what is held. */
export function useValuation(id: PropertyId) {
  const { user, currency } = useUserContext();
  const [property, setProperty] = useState<PropertyRecord>();
  const [results, setResults] = useState<ValuationRecord[]>([]);
  const [history, setHistory] = useState<ValuationHistoryEntry[]>([]);
  const [reloads, setReloads] = useState(0);
  /** The results have changed with the service, and could not be read again. */
  const [isOutdated, setIsOutdated] = useState(false);
  const resultsLane = useLatestRequest();

  // A re-valuation sends the whole record, and must not undo a write.
  useEffect(() => onStored(id, (changes) => setProperty((held) => held && { ...held, ...changes })), [id]);

  /** Changes whenever everything on the screen is to be loaded again. */
  const loadKey = `${currency?.value} ${reloads}`;
  const main = useRequest((signal) => fetchValuedProperty(id, signal), {
    key: loadKey,
    onSuccess(loaded) {
      setResults(loaded.results);
      setProperty(loaded.property);
      setIsOutdated(false);
    },
  });
  const historyRead = useRequest((signal) => fetchHistory(id, signal), { key: loadKey, onSuccess: setHistory });
  useVisitRecord(id, results);

  /** Without placeholders meanwhile. */
  async function reloadResults({ withHistory = false } = {}) {
    const reloading = resultsLane.run((signal) => fetchResults(id, signal), {
      onAnswer(answer) {
        if (answer) setResults(answer);
        setIsOutdated(!answer);
      },
    });
    await Promise.all([reloading, withHistory && historyRead.reload()]);
  }
  useRetryOnReconnect(isOutdated, reloadResults);

  return {
    property,
    results,
    history,
    historyRead,
    loadKey,
    // The card tells the direction of the last change as it appears, so it waits for the history.
    isLoading: main.isLoading || (historyRead.isLoading && !historyRead.isRefreshing),
    hasFailed: main.hasFailed || isOutdated,
    isOwner: user !== null && String(property?.CreatorId) === String(user.information.id.value),
    reload: () => setReloads((count) => count + 1),
    reloadResults,
    /** After a write. */
    changeProperty: (changes: Partial<PropertyRecord>) => announceStored(id, changes),
  };
}

/** Every arrival of results counts as a visit. */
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
