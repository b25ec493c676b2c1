import { useEffect, useState } from 'react';

/** Nobody is held up longer than this by a look-up that may never end. */
const LONGEST_WAIT_MS = 6000;

/**
 * Whether a look-up about `subject` is still to end for the first time: for some seconds at most. One that has failed or
 * is repeated later holds up nothing.
 */
export function useFirstWait(subject: string | undefined, isLoading: boolean): boolean {
  const [endedFor, setEndedFor] = useState<string | null>();
  const current = subject ?? null;
  if (!isLoading && endedFor !== current) setEndedFor(current);

  useEffect(() => {
    const timer = setTimeout(() => setEndedFor(current), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [current]);

  return isLoading && endedFor !== current;
}
