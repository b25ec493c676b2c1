import { useLanguageContext } from '@/contexts';
import type { MessageOptions } from '@/core/messages';
import type { QueuedProperty } from '@/core/records/property';
import { useValuationQueue } from './useValuationQueue';

export interface Revaluation {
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
    property: QueuedProperty,
    { failureLog = 'Error starting valuation:', ...rest }: Revaluation,
  ) {
    send(property, { ...rest, logLine: failureLog, explain });
  }

  return { ...queue, startValuation };
}
