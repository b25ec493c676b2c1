import { type PropsWithChildren, useCallback, useEffect, useState } from 'react';
import { watchSignIn } from '@/core/http';
import type { ConsultancyId, ConsultancyRequestList } from '@/core/records/consultancy';
import { useRetryOnReconnect } from '@/core/requests';
import { createRequiredContext } from '../createRequiredContext';
import { useStore } from '../createStoreContext';
import { useLanguageContext } from '../LanguageContext';
import { useSocketContext } from '../SocketContext';
import { useComebackRead } from '../useComebackRead';
import { useOnSignOut } from '../useOnSignOut';
import { useUserContext } from '../user/UserContext';
import { fetchActiveList } from './api';
import { createRequestBook } from './requestBook';
import { type RequestSummary, summaryOf } from './requestSummary';
import { useRequestSignals } from './useRequestSignals';

export interface ConsultancyRequestsContextValue extends RequestSummary {
  /** Null until requests have been loaded. If a later load for the same user fails, the list stays. */
  consultancyRequestList: ConsultancyRequestList | null;
  isLoading: boolean;
  /** The last load has failed. It runs again when the network comes back. */
  hasFailed: boolean;
  /** Never rejects. A new user, visitor id or language makes this a new function, so that effects call it again. */
  fetchConsultancyRequests: () => Promise<void>;
  /** For a request that the owner has just cancelled. It stays visible for a moment, before its new status hides it. */
  markAsCancelled: (id: ConsultancyId) => void;
}

const [ConsultancyRequestsContext, useConsultancyRequestsContext] =
  createRequiredContext<ConsultancyRequestsContextValue>(
    'useConsultancyRequestsContext',
    'ConsultancyRequestsProvider',
  );

export { useConsultancyRequestsContext };

/**
 * Holds the requests that the user has sent as an owner, and those assigned to them as an agent. It doesn't load them
 * when it mounts: components that need them call `fetchConsultancyRequests`.
 */
export function ConsultancyRequestsProvider({ children }: PropsWithChildren) {
  const { user, fingerPrint } = useUserContext();
  const { openSocket, setOpenSocket } = useSocketContext();
  const language = useLanguageContext().language.value;
  const userId = user?.information.id.value;
  const [book] = useState(createRequestBook);
  const { list, isLoading, hasFailed, heldIds } = useStore(book.store);

  const load = useCallback(
    (options?: { isQuiet: boolean }) =>
      book.load({ userId, fingerPrint, language }, () => setOpenSocket(true), options),
    [book, userId, fingerPrint, language, setOpenSocket],
  );
  const fetchConsultancyRequests = useCallback(() => load(), [load]);

  useRequestSignals(userId ?? fingerPrint, {
    onSignal: (message) => book.receive(message, { userId, fingerPrint, language }),
    onReturn: () => void load({ isQuiet: true }),
  });
  useRetryOnReconnect(hasFailed, fetchConsultancyRequests);
  // The socket is closed while the user has no requests, so it does not tell of their first one.
  useComebackRead(userId, async () => {
    if (openSocket) return true;
    const isSameSignIn = watchSignIn();
    const answer = await fetchActiveList({ userId, fingerPrint, language }, { silent: true });
    const hasRequests = [answer?.ownerConsultancies, answer?.agentConsultancies].some((page) => page?.data?.length);
    if (hasRequests && isSameSignIn()) void load({ isQuiet: true });
    return answer !== null;
  });
  useOnSignOut(() => {
    book.clear();
    // After a sign-out, the list shows the requests that were sent from this device by a visitor.
    void book.load({ userId: undefined, fingerPrint, language }, () => setOpenSocket(true));
  });
  useEffect(() => book.clear, [book]);

  const value = {
    ...summaryOf(list, heldIds),
    consultancyRequestList: list,
    isLoading,
    hasFailed,
    fetchConsultancyRequests,
    markAsCancelled: book.hold,
  };
  return <ConsultancyRequestsContext value={value}>{children}</ConsultancyRequestsContext>;
}
