import { useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { HttpError } from '@/core/http';
import { type MessageOptions, showMessage } from '@/core/messages';
import { type FailureReport, type Step, useDelay, useWrite } from '@/core/requests';
import { announceValuationsChanged } from '@/services/valuationList';
import { type QueueOutcome, waitForValue, watchForLateValue } from './runValuation';

/** After this time the user may leave: a value that has not come by then may never come. */
const LOCKED_MS = 60_000;

interface Submission extends Pick<FailureReport, 'logLine'> {
  /** Whether the user's record is reloaded once the property is queued, since a valuation changes that record. */
  reloadsUser: boolean;
  onValuated: (propertyId: number) => void;
  /** Returns the message for an error that has one of its own. */
  explain?: (error: unknown) => MessageOptions | undefined;
}

/** Thrown when the form's own fields refuse the values that would be sent. */
export class RefusedValuesError extends Error {
  override readonly name = 'RefusedValuesError';
}

const isRefusal = (error: unknown) =>
  error instanceof RefusedValuesError || (error instanceof HttpError && error.status < 500);

/** Runs one valuation at a time, until its value is there, the component closes or `stopWaiting` is called. */
export function useValuationQueue() {
  const { t } = useLanguageContext();
  const { reloadUser } = useUserContext();
  const { isBusy, run, cancel } = useWrite();
  const [isOverdue, setIsOverdue] = useState(false);
  const lock = useDelay();

  /** `queue` returns the id by which the value is requested, or none if the service has not accepted the property. */
  function send(
    queue: (step: Step) => Promise<number | null | undefined>,
    { reloadsUser, onValuated, logLine, explain }: Submission,
  ) {
    const notSent: MessageOptions = { message: t.locale.update_myprofile2, type: 'default' };
    const refused: MessageOptions = { message: t.locale.valuation_takes_time2, type: 'default' };

    async function valuate(signal: AbortSignal, step: Step): Promise<QueueOutcome> {
      const propertyId = await queue(step);
      if (!propertyId) return { status: 'notQueued' };
      announceValuationsChanged();
      if (reloadsUser) void reloadUser();
      const outcome = await waitForValue(propertyId, signal);
      if (outcome.status === 'cancelled') await step(async () => watchForLateValue(propertyId));
      return outcome;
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
