import { useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { updateUser } from '@/core/account';
import type { QueuedProperty } from '@/core/records/property';
import { useLatestRequest } from '@/core/requests';
import { type QueueOptions, type QueueOutcome, runValuation } from './runValuation';

interface Attempt extends Pick<QueueOptions, 'stopsAtFailedPoll'> {
  /** Once the property is queued, since a valuation changes the user's record. */
  reloadsUser: boolean;
  onOutcome: (outcome: QueueOutcome) => void;
  onRefused: (error: unknown) => void;
}

/** One valuation at a time, for as long as the component lives. */
export function useValuationQueue() {
  const { language } = useLanguageContext();
  const { setUser } = useUserContext();
  const lane = useLatestRequest();
  const [isWaiting, setIsWaiting] = useState(false);

  function send(property: QueuedProperty, { reloadsUser, stopsAtFailedPoll, onOutcome, onRefused }: Attempt) {
    if (lane.isRunning()) return;
    const onQueued = reloadsUser ? () => void updateUser(setUser) : undefined;
    setIsWaiting(true);
    void lane.run((signal) => runValuation(property, { language, signal, onQueued, stopsAtFailedPoll }), {
      onAnswer: onOutcome,
      onError: onRefused,
      onSettled: () => setIsWaiting(false),
    });
  }

  return { isWaiting, send };
}
