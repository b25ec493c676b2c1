import { useLanguageContext } from '@/contexts';
import type { MessageOptions } from '@/core/messages';
import type { PropertyRecord, QueuedProperty } from '@/core/records/property';
import { queueAgain } from './runValuation';
import { useValuationQueue } from './useValuationQueue';

export interface Revaluation {
  /** Applies the user's changes to the latest version of the property. Without this, that version is sent as is. */
  edit?: (latest: PropertyRecord) => QueuedProperty;
  reloadsUser: boolean;
  /** The log line of a failure begins with this. */
  failureLog?: string;
  onValuated: () => void;
}

const asItIs = (latest: PropertyRecord) => latest;

/** Sends a stored property to be valued again, edited or as it is. */
export function useRevaluation() {
  const { t, language } = useLanguageContext();
  const { send, ...queue } = useValuationQueue();

  function explain(error: unknown): MessageOptions | undefined {
    if (!(error instanceof Error) || !/30 days/i.test(error.message)) return undefined;
    return { message: t.locale.last_valuation_day_over, type: 'danger' };
  }

  function startValuation(
    { Id }: Pick<PropertyRecord, 'Id'>,
    { edit = asItIs, failureLog = 'Error starting valuation:', ...rest }: Revaluation,
  ) {
    send((step) => queueAgain(Id, edit, language, step), { ...rest, logLine: failureLog, explain });
  }

  return { ...queue, startValuation };
}
