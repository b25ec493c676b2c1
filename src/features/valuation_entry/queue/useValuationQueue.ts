import { useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { HttpError } from '@/core/http';
import { type MessageOptions, showMessage } from '@/core/messages';
import type { QueuedProperty } from '@/core/records/property';
import { type FailureReport, type Step, useDelay, useWrite } from '@/core/requests';
import { announceStored } from '@/services/storedProperty';
import { announceValuationsChanged } from '@/services/valuationList';
import { runValuation } from './runValuation';

/** A value that has not come by then may never come. */
const LOCKED_MS = 60_000;

interface Submission extends Pick<FailureReport, 'logLine'> {
  /** Once the property is queued, since a valuation changes the user's record. */
  reloadsUser: boolean;
  onValuated: (propertyId: number) => void;
  /** A refusal that has a message of its own. */
  explain?: (error: unknown) => MessageOptions | undefined;
}

const isRefusal = (error: unknown) => error instanceof HttpError && error.status < 500;

/** One valuation at a time, until it has its value, the component closes or `stopWaiting` is called. */
export function useValuationQueue() {
  const { t, language } = useLanguageContext();
  const { reloadUser } = useUserContext();
  const { isBusy, run, cancel } = useWrite();
  const [isOverdue, setIsOverdue] = useState(false);
  const lock = useDelay();

  function send(
    prepare: () => QueuedProperty | Promise<QueuedProperty>,
    { reloadsUser, onValuated, logLine, explain }: Submission,
  ) {
    const notSent: MessageOptions = { message: t.locale.update_myprofile2, type: 'default' };
    const refused: MessageOptions = { message: t.locale.valuation_takes_time2, type: 'default' };

    async function valuate(signal: AbortSignal, step: Step) {
      const property = await prepare();
      function onQueued() {
        if (property.Id) announceStored(property.Id, { ...property, Id: property.Id });
        announceValuationsChanged();
        if (reloadsUser) void reloadUser();
      }
      return step(() => runValuation(property, { language, signal, onQueued }));
    }

    setIsOverdue(false);
    lock.start(() => setIsOverdue(true), LOCKED_MS);
    void run(valuate, {
      logLine,
      failureMessage: (error) => explain?.(error) ?? (isRefusal(error) ? refused : notSent),
      onDone(outcome) {
        if (outcome.status !== 'valuated') return showMessage(notSent);
        announceValuationsChanged();
        onValuated(outcome.propertyId);
      },
    });
  }

  return {
    isWaiting: isBusy,
    /** The user may not leave yet. */
    isLocked: isBusy && !isOverdue,
    send,
    stopWaiting: cancel,
  };
}
