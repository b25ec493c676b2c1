import { useConsultancyRequestsContext } from '@/contexts';
import type { ConsultancyId } from '@/core/records/consultancy';
import { type Step, useWrite } from '@/core/requests';

/**
 * Allows one change at a time for each request. Changes are tracked by the request's id and not by its card, because a
 * recycled card may show another request before the service has answered.
 */
export function useRequestChange(id: ConsultancyId | undefined) {
  const { isLoading, fetchConsultancyRequests } = useConsultancyRequestsContext();
  const write = useWrite<ConsultancyId | undefined>('runsAlongside');

  /** Sends a change. If the service carries it out, this also waits until the lists have been reloaded. */
  function send(change: () => Promise<boolean>, logLine: string) {
    async function changeAndReload(_: AbortSignal, step: Step) {
      const reload = () => step(fetchConsultancyRequests).catch(() => {});
      const sent = change();
      // Reload after a failure too: the service may have done what it did not confirm.
      const reloaded = sent.then(reload, reload);
      if (await sent) await reloaded;
      return sent;
    }
    return write.run(changeAndReload, { name: id, logLine });
  }

  // While the lists are loading, a card may still show the status from before a change.
  return { isBusy: isLoading || write.isRunning(id), send };
}
