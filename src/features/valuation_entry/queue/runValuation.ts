import type { PostOptions } from '@/core/http';
import type { PropertyRecord, QueuedProperty } from '@/core/records/property';
import { poll, type Step, UnconfirmedWriteError } from '@/core/requests';
import { onSignOut } from '@/services/signOutEvent';
import { announceNewValue, announceStored, fetchLatestProperty, inTurn } from '@/services/storedProperty';
import { announceValuationsChanged } from '@/services/valuationList';
import { pollQueue, sendToQueue } from './api';

export const POLL_INTERVAL_MS = 5000;

export const LATE_POLL_INTERVAL_MS = 15_000;
/** For ten minutes. */
const MOST_LATE_POLLS = 40;

export type QueueOutcome =
  | { status: 'valuated'; propertyId: number }
  /** The service gave no answer, or one that names no property. */
  | { status: 'notQueued' }
  | { status: 'cancelled' };

/**
 * Sends a property to the valuation queue, and answers the id by which its value is asked for, if it was accepted. A
 * stored property is asked for by its own, whatever the answer calls it. Rejects when the service refuses it.
 */
export async function queueProperty(
  property: QueuedProperty,
  language: PostOptions['language'],
): Promise<number | null | undefined> {
  const answer = await sendToQueue(property, language);
  if (property.Id === null) return answer?.PropertyId;
  return answer?.PropertyId || answer?.IsValuated ? property.Id : undefined;
}

/**
 * Sends a stored property to the queue once more, as the service holds it now with the user's edits laid over it. Nothing
 * else is written meanwhile, since this replaces the whole record.
 */
export function queueAgain(
  id: number,
  edit: (latest: PropertyRecord) => QueuedProperty,
  language: PostOptions['language'],
  step: Step,
): Promise<number | null | undefined> {
  return inTurn(id, async () => {
    const latest = await step(() => fetchLatestProperty(id));
    if (!latest) throw new UnconfirmedWriteError('The property could not be read.');
    const property = edit(latest);
    const queuedId = await step(() => queueProperty(property, language));
    if (queuedId) announceStored(id, { ...property, Id: id });
    return queuedId;
  });
}

/** Goes on through any number of failed polls: the service has accepted the property. */
export async function waitForValue(propertyId: number, signal: AbortSignal): Promise<QueueOutcome> {
  if (signal.aborted) return { status: 'cancelled' };
  return new Promise((resolve) => {
    const ask = (request: AbortSignal) => pollQueue(propertyId, request);
    const stop = poll(ask, POLL_INTERVAL_MS, (answer) => {
      if (answer?.IsValuated) end({ status: 'valuated', propertyId });
    });

    function end(outcome: QueueOutcome) {
      stop();
      resolve(outcome);
    }

    signal.addEventListener('abort', () => end({ status: 'cancelled' }));
  });
}

/** For a user who has left the wait: the lists and the property's page hear of its value, should that still come. */
export function watchForLateValue(propertyId: number): void {
  let pollsLeft = MOST_LATE_POLLS;
  const ask = (request: AbortSignal) => pollQueue(propertyId, request);
  const stop = poll(ask, LATE_POLL_INTERVAL_MS, (answer) => {
    if (answer?.IsValuated || --pollsLeft === 0) end();
    if (!answer?.IsValuated) return;
    announceValuationsChanged();
    announceNewValue(propertyId);
  });
  const stopListening = onSignOut(end);

  function end() {
    stop();
    stopListening();
  }
}
