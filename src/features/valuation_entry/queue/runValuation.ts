import type { PostOptions } from '@/core/http';
import type { QueuedProperty, ValuationQueueAnswer } from '@/core/records/property';
import { poll } from '@/core/requests';
import { pollQueue, sendToQueue } from './api';

export const POLL_INTERVAL_MS = 5000;

export type QueueOutcome =
  | { status: 'valuated'; propertyId: number }
  /** The service gave no answer, or one that names no property. */
  | { status: 'notQueued' }
  | { status: 'cancelled' };

export interface QueueOptions {
  language: PostOptions['language'];
  /** Stops the polling. The property itself is sent in any case. */
  signal: AbortSignal;
  onQueued?: () => void;
}

/** A stored property is asked for by its own id, whatever the answer calls it. */
function queuedId({ Id }: QueuedProperty, answer: ValuationQueueAnswer | null): number | null | undefined {
  if (Id === null) return answer?.PropertyId;
  return answer?.PropertyId || answer?.IsValuated ? Id : undefined;
}

/** Goes on through any number of failed polls: the service has accepted the property. */
function waitForValue(propertyId: number, signal: AbortSignal): Promise<QueueOutcome> {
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

/** Sends a property to the valuation queue and waits for its value. Rejects when the service refuses it. */
export async function runValuation(property: QueuedProperty, options: QueueOptions): Promise<QueueOutcome> {
  const propertyId = queuedId(property, await sendToQueue(property, options.language));
  if (!propertyId) return { status: 'notQueued' };

  options.onQueued?.();
  return options.signal.aborted ? { status: 'cancelled' } : waitForValue(propertyId, options.signal);
}
