import { useEffect, useState } from 'react';
import { useUserContext } from '@/contexts';
import type { ReportRecord } from '@/core/records/valuation';
import { poll } from '@/core/requests';
import { fetchReports } from '../api';
import { ReportStatus, statusOf } from './reportStatus';

const POLL_INTERVAL_MS = 500;
/** After this many failures in a row the user is told. Fewer don't matter, with the next request half a second away. */
const FAILURES_TO_TELL = 3;

interface ReportList {
  list: ReportRecord[];
  /** There is nothing to show yet: no answer, or a first report that still waits for its turn. */
  isLoading: boolean;
  isPreparing: boolean;
  /** The reports could not be read. The poll goes on all the same. */
  hasFailed: boolean;
}

/** Reads the reports again and again until each is ready or has failed. Returns a function that stops this sooner. */
function followReports(propertyId: number, userId: string, update: (change: (held: ReportList) => ReportList) => void) {
  let lastAnswer = '';
  let failures = 0;
  update(({ list }) => ({ list, isLoading: list.length === 0, isPreparing: false, hasFailed: false }));

  const ask = (signal: AbortSignal) => fetchReports(propertyId, userId, signal);
  const stop = poll(ask, POLL_INTERVAL_MS, (list) => {
    failures = list ? 0 : failures + 1;
    if (failures === FAILURES_TO_TELL) {
      lastAnswer = '';
      update((held) => ({ ...held, isLoading: false, isPreparing: false, hasFailed: true }));
    }

    const answer = JSON.stringify(list);
    // The service is asked twice a second, and nearly every answer repeats the one before.
    if (!list || answer === lastAnswer) return;
    lastAnswer = answer;

    const statuses = list.map(statusOf);
    if (statuses.includes(undefined)) {
      return update((held) => ({ ...held, list, isLoading: held.isLoading || held.hasFailed, hasFailed: false }));
    }
    const isPreparing = statuses.includes(ReportStatus.Preparing);
    update(() => ({ list, isLoading: false, isPreparing, hasFailed: false }));
    if (!isPreparing) stop();
  });
  return stop;
}

/** The property's reports. They are followed anew each time `isEnabled` turns true. */
export function useReportPoll(propertyId: number | undefined, isEnabled: boolean) {
  const userId = useUserContext().user?.information.id.value;
  const [reports, setReports] = useState<ReportList>({
    list: [],
    isLoading: true,
    isPreparing: false,
    hasFailed: false,
  });
  const [restarts, setRestarts] = useState(0);

  useEffect(() => {
    if (isEnabled && propertyId && userId) return followReports(propertyId, userId, setReports);
  }, [isEnabled, propertyId, userId, restarts]);

  return { ...reports, restart: () => setRestarts((count) => count + 1) };
}
