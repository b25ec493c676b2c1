import { useLanguageContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import type { QueuedProperty } from '@/core/records/property';
import { useValuationQueue } from './useValuationQueue';

export interface Revaluation {
  reloadsUser: boolean;
  /** Leads the log line of a refusal. */
  failureLog?: string;
  onValuated: () => void;
  /** With it, the first poll that fails ends the wait. */
  onPollFailed?: () => void;
}

/** Has a stored property valued again, edited or as it is. */
export function useRevaluation() {
  const { t } = useLanguageContext();
  const { isWaiting, send } = useValuationQueue();
  const showFailure = () => showMessage({ message: t.locale.valuation_takes_time2, type: 'default' });

  function startValuation(property: QueuedProperty, revaluation: Revaluation) {
    const { reloadsUser, failureLog = 'Error starting valuation:', onValuated, onPollFailed } = revaluation;

    send(property, {
      reloadsUser,
      stopsAtFailedPoll: onPollFailed !== undefined,
      onOutcome({ status }) {
        if (status === 'valuated') onValuated();
        if (status !== 'pollFailed') return;
        onPollFailed?.();
        showFailure();
      },
      onRefused(error) {
        console.error(failureLog, error);
        const isTooOld = error instanceof Error && /30 days/i.test(error.message);
        if (isTooOld) showMessage({ message: t.locale.last_valuation_day_over, type: 'danger' });
        else showFailure();
      },
    });
  }

  return { isWaiting, startValuation };
}
