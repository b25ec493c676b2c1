import { useUserContext } from '@/contexts';
import { useWrite } from '@/core/requests';
import { ReadFailure, type ReadFailureProps } from '../lists/ReadFailure';

/** Offers whoever is signed in, but whose record could not be read yet, to read it again. It is nothing to anybody else. */
export function LateUser(look: Pick<ReadFailureProps, 'isCompact' | 'style'>) {
  const { retryUser } = useUserContext();
  const { isBusy, run } = useWrite();
  return retryUser && <ReadFailure {...look} isRetrying={isBusy} onRetry={() => run(retryUser)} />;
}
