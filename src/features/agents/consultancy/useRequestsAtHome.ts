import { useEffect } from 'react';
import { useConsultancyRequestsContext } from '@/contexts';
import { useScreenParams, useSetScreenParams } from '@/core/navigation';
import { useStableHandler } from '@/core/requests';

/**
 * Reloads the requests when the user comes back to the home screen after sending a lead. At other times the drawer
 * loads them.
 */
export function useRequestsAtHome() {
  const { fromSellerLead } = useScreenParams('Home');
  const setParams = useStableHandler(useSetScreenParams('Home'));
  const { hasFailed, fetchConsultancyRequests } = useConsultancyRequestsContext();
  const load = useStableHandler(fetchConsultancyRequests);

  useEffect(() => {
    if (!fromSellerLead) return;
    void load();
    setParams({ fromSellerLead: false });
  }, [fromSellerLead, load, setParams]);

  return { hasFailed, retry: load };
}
