import { useEffect } from 'react';
import { useConsultancyRequestsContext } from '@/contexts';
import { useScreenParams, useSetScreenParams } from '@/core/navigation';
import { useStableHandler } from '@/core/requests';

/** The home screen's load of the requests on the return from a sent lead. The drawer has them loaded for whoever is there. */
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
