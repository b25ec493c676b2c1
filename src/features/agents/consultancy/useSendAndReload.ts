import { useConsultancyRequestsContext } from '@/contexts';
import { type Outcome, outcomeOf } from './outcome';

/** Waits for a change of a request, and once the service has carried it out, for the reloaded lists. */
export function useSendAndReload() {
  const { fetchConsultancyRequests } = useConsultancyRequestsContext();

  return async (write: Promise<boolean>, logLine: string): Promise<Outcome> => {
    const outcome = await outcomeOf(write, logLine);
    if (outcome === 'done') await fetchConsultancyRequests();
    return outcome;
  };
}
