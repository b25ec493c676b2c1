import { useUserContext } from '@/contexts';
import { useWrite } from '@/core/requests';
import { ReadFailure, type ReadFailureProps } from '../lists/ReadFailure';

/** Offers to read a signed-in user's record again if reading it failed or takes too long. Otherwise renders nothing. */
export function LateUser(look: Pick<ReadFailureProps, 'isCompact' | 'style'>) {
  const { retryUser } = useUserContext();
  const { isBusy, run } = useWrite();
  return retryUser && <ReadFailure {...look} isRetrying={isBusy} onRetry={() => run(retryUser)} />;
}
