import { useLanguageContext } from '@/contexts';
import type { MessageOptions } from '@/core/messages';
import type { PropertyRecord, QueuedProperty } from '@/core/records/property';
import { UnconfirmedWriteError } from '@/core/requests';
import { fetchLatestProperty } from '@/services/storedProperty';
import { useValuationQueue } from './useValuationQueue';

export interface Revaluation {
  /** Lays the user's changes over the property as the service holds it now. Without it that is sent as it is. */
  edit?: (latest: PropertyRecord) => QueuedProperty;
  reloadsUser: boolean;
  /** Leads the log line of a refusal. */
  failureLog?: string;
  onValuated: () => void;
}

/** Has a stored property valued again, edited or as it is. */
export function useRevaluation() {
  const { t } = useLanguageContext();
  const { send, ...queue } = useValuationQueue();

  function explain(error: unknown): MessageOptions | undefined {
    if (!(error instanceof Error) || !/30 days/i.test(error.message)) return undefined;
    return { message: t.locale.last_valuation_day_over, type: 'danger' };
  }

  function startValuation(
    { Id }: Pick<PropertyRecord, 'Id'>,
    { edit, failureLog = 'Error starting valuation:', ...rest }: Revaluation,
  ) {
    async function prepare() {
      const latest = await fetchLatestProperty(Id);
      if (!latest) throw new UnconfirmedWriteError('The property could not be read.');
      return edit ? edit(latest) : latest;
    }
    send(prepare, { ...rest, logLine: failureLog, explain });
  }

  return { ...queue, startValuation };
}
