import { useRequest } from '@/core/requests';
import { useStateAbout } from '@/core/useStateAbout';

/** The sections load whenever `isReady` turns true, and whenever `key` changes while `isReady` is true. */
export interface Round {
  isReady: boolean;
  key: string;
  /** When it changes, the rows are read again without placeholders. Meanwhile, and if that fails, the old ones stay. */
  revision: string;
}

/** Options for `get`. `silent` is true when the app renews the rows by itself: a failure then shows no message. */
export interface Reading {
  signal: AbortSignal;
  silent: boolean;
}

/**
 * A section loads in each round, if there is a `subject` to ask about. Without a subject it has no data. When a round
 * fails, the section keeps the data that an earlier round brought for the same key and subject.
 */
export function useSection<Subject, Data>(
  { isReady, key, revision }: Round,
  subject: Subject | undefined | false,
  load: (subject: Subject, reading: Reading) => Promise<Data | null>,
) {
  const applies = Boolean(subject);
  const [isAnswered, setIsAnswered] = useStateAbout([isReady, key, subject], () => false);
  const request = useRequest(async (signal) => (subject ? load(subject, { signal, silent: isAnswered }) : null), {
    key: [key, subject],
    revision,
    enabled: isReady && applies,
    keepPreviousData: applies,
    onSuccess: () => setIsAnswered(true),
  });

  return {
    data: request.data,
    isLoading: applies && (!isReady || (!isAnswered && (request.isLoading || request.isRefreshing))),
    hasFailed: request.hasFailed && !isAnswered,
    reload() {
      setIsAnswered(false);
      return request.reload();
    },
  };
}
