import { useEffect } from 'react';
import { useConsultancyRequestsContext, useUserContext } from '@/contexts';
import { useHeldInBackgroundTab, useScreenParams, useSetScreenParams } from '@/core/navigation';
import { useStableHandler } from '@/core/requests';

/** The home screen's loads of the requests: once the visitor is known, and on the return from a sent lead. */
export function useRequestsAtHome() {
  const fingerPrint = useHeldInBackgroundTab(useUserContext().fingerPrint);
  const { fromSellerLead } = useScreenParams('Home');
  const setParams = useStableHandler(useSetScreenParams('Home'));
  const { hasFailed, fetchConsultancyRequests } = useConsultancyRequestsContext();
  const load = useStableHandler(fetchConsultancyRequests);

  useEffect(() => {
    if (fingerPrint) void load();
  }, [fingerPrint, load]);

  useEffect(() => {
    if (!fromSellerLead) return;
    void load();
    setParams({ fromSellerLead: false });
  }, [fromSellerLead, load, setParams]);

  return { hasFailed, retry: load };
}
