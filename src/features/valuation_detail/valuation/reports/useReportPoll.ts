import { useEffect, useState } from 'react';
import { useUserContext } from '@/contexts';
import type { ReportRecord } from '@/core/records/valuation';
import { poll } from '@/core/requests';
import { fetchReports } from '../api';
import { ReportStatus, statusOf } from './reportStatus';

const POLL_INTERVAL_MS = 500;
/**
 * The user is told after this many failures in a row. Fewer don't matter, because the next request follows half a
 * second later.
 */
const FAILURES_TO_TELL = 3;

interface ReportList {
  list: ReportRecord[];
  /**
   * True while there is nothing to show: the service has not answered, or the first report is still waiting for its
   * turn.
   */
  isLoading: boolean;
  isPreparing: boolean;
  /** True if the reports could not be loaded. The app goes on asking for them all the same. */
  hasFailed: boolean;
}

/** Loads the reports repeatedly until each is ready or has failed. Returns a function that stops this earlier. */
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

/** The property's reports. Each time that `isEnabled` turns true, they are loaded until all are finished. */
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
