import { TransportFailure } from '@/platform/transport/interface';

/** The longest wait for a request that holds up other work. The transport itself waits for a minute or more. */
export const DEADLINE_MS = 15_000;

/** The `timeout` for sending a file. On a weak network, a large photo takes minutes. */
export const UPLOAD_MS = 15 * 60_000;

/** Rejects like a timed-out request when the work takes too long. The work itself is not stopped. */
export function withDeadline<Result>(work: Promise<Result>, milliseconds = DEADLINE_MS): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(TransportFailure.TimedOut)), milliseconds);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
