import { useEffect, useState } from 'react';

/** The longest time for which a look-up may make the user wait, since it may never end. */
const LONGEST_WAIT_MS = 6000;

/**
 * True while the user has to wait for the first look-up about a subject, for six seconds at most. When the look-up is
 * repeated for the same subject, the user does not have to wait again. Always false without a subject.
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
