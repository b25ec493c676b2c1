import { TransportFailure } from '@/platform/transport/interface';

/** For the few requests that hold everything else up. The transport itself waits for a minute or more. */
export const DEADLINE_MS = 15_000;

/** For sending a file as `timeout`: a large photo takes minutes where there is hardly a network. */
export const UPLOAD_MS = 15 * 60_000;

/** Rejects like a request that has timed out. Only the wait ends: the work goes on. */
export function withDeadline<Result>(work: Promise<Result>, milliseconds = DEADLINE_MS): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(TransportFailure.TimedOut)), milliseconds);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
