import { useEffect } from 'react';
import { useConsultancyRequestsContext } from '@/contexts';
import { useScreenParams, useSetScreenParams } from '@/core/navigation';
import { useStableHandler } from '@/core/requests';

/**
 * Reloads the requests when the user comes back to the home screen after sending a lead. The first load is done by the
 * app's drawer, which is always mounted.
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
