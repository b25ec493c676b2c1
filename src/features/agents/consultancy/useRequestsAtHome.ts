import { useEffect } from 'react';
import { useConsultancyRequestsContext } from '@/contexts';
import { useScreenParams, useSetScreenParams } from '@/core/navigation';
import { useStableHandler } from '@/core/requests';

/**
 * Reloads the requests when the user comes back to the home screen after sending a lead, and scrolls up to them. The
 * first load is done by the app's drawer, which is always mounted.
 */
export function useRequestsAtHome(scrollToTop: () => void) {
  const { fromSellerLead } = useScreenParams('Home');
  const setParams = useStableHandler(useSetScreenParams('Home'));
  const { hasFailed, fetchConsultancyRequests } = useConsultancyRequestsContext();
  const load = useStableHandler(fetchConsultancyRequests);
  const showTop = useStableHandler(scrollToTop);

  useEffect(() => {
    if (!fromSellerLead) return;
    void load();
    showTop();
    setParams({ fromSellerLead: false });
  }, [fromSellerLead, load, showTop, setParams]);

  return { hasFailed, retry: load };
}
