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
  const request = useRequest(async (signal) => (subject ? load(subject, signal) : null), {
    key: [key, subject],
    enabled: isReady && applies,
    keepPreviousData: applies,
  });

  return {
    data: request.data,
    isLoading: applies && (!isReady || request.isLoading || request.isRefreshing),
    hasFailed: request.hasFailed,
    reload: request.reload,
  };
}
