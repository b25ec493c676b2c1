import { useEffect, useEffectEvent, useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import type { PropertyRecord } from '@/core/records/property';
import type { ValuationHistoryEntry, ValuationRecord } from '@/core/records/valuation';
import { useLatestRequest, useRequest } from '@/core/requests';
import { fetchHistory, fetchProperty, fetchResults, type PropertyId, recordVisit } from './api';

export type Valuation = ReturnType<typeof useValuation>;

/** A property with its results and their history. A load that fails leaves what is held. */
export function useValuation(id: PropertyId) {
  const { user, currency } = useUserContext();
  const [property, setProperty] = useState<PropertyRecord>();
  const [results, setResults] = useState<ValuationRecord[]>([]);
  const [history, setHistory] = useState<ValuationHistoryEntry[]>([]);
  /** As it was last typed, saved or not. */
  const [note, setNote] = useState('');
  const [reloads, setReloads] = useState(0);
  const resultsLane = useLatestRequest();

  function hold(newResults: ValuationRecord[] | null, newHistory: ValuationHistoryEntry[] | null) {
    if (newResults) setResults(newResults);
    if (newHistory) setHistory(newHistory);
  }

  /** Changes whenever everything on the screen is to be loaded again. */
  const loadKey = `${currency?.value} ${reloads}`;
  const { isLoading } = useRequest(
    (signal) => Promise.all([fetchResults(id, signal), fetchHistory(id, signal), fetchProperty(id, signal)]),
    {
      key: loadKey,
      onSuccess([newResults, newHistory, newProperty]) {
        hold(newResults, newHistory);
        if (!newProperty) return;
        setProperty(newProperty);
        setNote(newProperty.Note ?? '');
      },
    },
  );
  useVisitRecord(id, results);

  return {
    property,
    results,
    history,
    note,
    setNote,
    loadKey,
    isLoaded: !isLoading && property !== undefined && results.length > 0,
    isOwner: user !== null && String(property?.CreatorId) === String(user.information.id.value),
    reload: () => setReloads((count) => count + 1),
    /** Without placeholders meanwhile. */
    reloadResults: ({ withHistory = false } = {}) =>
      resultsLane.run(
        (signal) => Promise.all([fetchResults(id, signal), withHistory ? fetchHistory(id, signal) : null]),
        {
          onAnswer: (answers) => hold(...answers),
        },
      ),
    /** After a write. A re-valuation sends the whole record, and must not undo it. */
    changeProperty: (changes: Partial<PropertyRecord>) => setProperty((held) => held && { ...held, ...changes }),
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
