import { useState } from 'react';
import { useRequest } from '@/core/requests';

/** The sections load whenever `isReady` turns true, and whenever `key` changes while it is. */
export interface Round {
  isReady: boolean;
  key: string;
}

/**
 * A section loads in each round, if there is a `subject` to ask about. Without one it holds nothing. When a round
 * fails, the section keeps what an earlier one brought for the same key and subject.
 */
export function useSection<Subject, Data>(
  { isReady, key }: Round,
  subject: Subject | undefined | false,
  load: (subject: Subject, signal: AbortSignal) => Promise<Data | null>,
) {
  const applies = Boolean(subject);
  const query = JSON.stringify([key, subject]);
  const [held, setHeld] = useState<{ query: string; data: Data }>();

  async function ask(signal: AbortSignal) {
    const data = subject ? await load(subject, signal) : null;
    return data === null ? null : { query, data };
  }

  const request = useRequest(ask, {
    key: query,
    enabled: isReady && applies,
    keepPreviousData: applies,
    onSuccess: (answer) => setHeld(answer),
  });

  return {
    data: (request.data ?? (held?.query === query ? held : undefined))?.data,
    isLoading: applies && (!isReady || request.isLoading || request.isRefreshing),
    hasFailed: request.hasFailed,
    reload: request.reload,
  };
}
