import { useState } from 'react';
import { useUserContext } from '@/contexts';

/** Counts the loads of the user record. A new or deleted valuation loads it again, without having to change it. */
export function useUserRevision(): number {
  const { user } = useUserContext();
  const [stored, setSeen] = useState({ user, revision: 0 });
  const seen = stored.user === user ? stored : { user, revision: stored.revision + 1 };
  if (seen !== stored) setSeen(seen);
  return seen.revision;
}
