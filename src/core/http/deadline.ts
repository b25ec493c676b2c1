import { TransportFailure } from '@/platform/transport/interface';

/** For the few requests that hold everything else up. Android's transport has no time-out of its own. */
export const DEADLINE_MS = 15_000;

/** Rejects like a request that has timed out. Only the wait ends: the work goes on. */
export function withDeadline<Result>(work: Promise<Result>, milliseconds = DEADLINE_MS): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(TransportFailure.TimedOut)), milliseconds);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
