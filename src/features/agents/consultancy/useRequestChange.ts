import { useConsultancyRequestsContext } from '@/contexts';
import type { ConsultancyId } from '@/core/records/consultancy';
import { useWrite } from '@/core/requests';

/** One change of a request at a time. By id, since a recycled card may show another request before the answer comes. */
export function useRequestChange(id: ConsultancyId | undefined) {
  const { fetchConsultancyRequests } = useConsultancyRequestsContext();
  const write = useWrite<ConsultancyId | undefined>('runsAlongside');

  /** Once the service has carried the change out, it also waits for the reloaded lists. */
  function send(change: () => Promise<boolean>, logLine: string) {
    async function changeAndReload() {
      let isCarriedOut = false;
      try {
        isCarriedOut = await change();
      } finally {
        // Also after a failure: the service may have done what it did not confirm.
        const reloaded = fetchConsultancyRequests();
        if (isCarriedOut) await reloaded;
      }
      return isCarriedOut;
    }
    return write.run(changeAndReload, { name: id, logLine });
  }

  return { isBusy: write.isRunning(id), send };
}
