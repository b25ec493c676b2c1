import { useEffect, useState } from 'react';

/** Nobody is held up longer than this by a look-up that may never end. */
const LONGEST_WAIT_MS = 6000;

/**
 * Whether a look-up that the user now needs is still to end: for some seconds at most. Once it has ended for a subject, a
 * failed one that is repeated holds up nothing. Without a subject nobody waits.
 */
export function useFirstWait(subject: string | undefined, isLoading: boolean): boolean {
  const [endedFor, setEndedFor] = useState<string>();
  if (subject !== undefined && !isLoading && endedFor !== subject) setEndedFor(subject);

  useEffect(() => {
    if (subject === undefined) return;
    const timer = setTimeout(() => setEndedFor(subject), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [subject]);

  return subject !== undefined && isLoading && endedFor !== subject;
}
