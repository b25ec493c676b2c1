import type { PostOptions } from '@/core/http';
import type { PropertyRecord, QueuedProperty } from '@/core/records/property';
import { poll, type Step, UnconfirmedWriteError } from '@/core/requests';
import { onSignOut } from '@/services/signOutEvent';
import { announceNewValue, announceStored, fetchLatestProperty, inTurn } from '@/services/storedProperty';
import { announceValuationsChanged } from '@/services/valuationList';
import { pollQueue, sendToQueue } from './api';

export const POLL_INTERVAL_MS = 5000;

export const LATE_POLL_INTERVAL_MS = 15_000;
/** Enough for ten minutes. */
const MOST_LATE_POLLS = 40;

export type QueueOutcome =
  | { status: 'valuated'; propertyId: number }
  /** The service gave no answer, or one that names no property. */
  | { status: 'notQueued' }
  | { status: 'cancelled' };

/**
 * Sends a property to the valuation queue. If the service accepts it, returns the id by which its value is requested.
 * For a stored property, this is the property's own id, whatever id the answer names. Rejects if the service refuses
 * the property.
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
 * Sends a stored property to the queue once more: its latest version, with the user's edits applied. Other writes to
 * the property wait meanwhile, since this one replaces the whole record.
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

/** Polls until the value is there. Failed polls don't end the wait, since the service has accepted the property. */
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

/** Goes on polling after the user has left. If the value still comes, the lists and the property's page get it. */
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
