import { useLanguageContext, useUserContext } from '@/contexts';
import { updateUser } from '@/core/domain/account';
import { showMessage } from '@/core/messages';
import type { QueuedProperty } from '@/core/records/property';
import { type FailureReport, useWrite } from '@/core/requests';
import { announceValuationsChanged } from '@/services/valuationList';
import { runValuation } from './runValuation';

/** The report is that of a refusal. */
interface Submission extends FailureReport {
  /** Once the property is queued, since a valuation changes the user's record. */
  reloadsUser: boolean;
  onValuated: (propertyId: number) => void;
}

/** One valuation at a time, until it has its value, the component closes or `stopWaiting` is called. */
export function useValuationQueue() {
  const { t, language } = useLanguageContext();
  const { setUser } = useUserContext();
  const { isBusy, run, cancel } = useWrite();

  function send(property: QueuedProperty, { reloadsUser, onValuated, ...report }: Submission) {
    function onQueued() {
      announceValuationsChanged();
      if (reloadsUser) void updateUser(setUser);
    }

    void run((signal) => runValuation(property, { language, signal, onQueued }), {
      ...report,
      onDone(outcome) {
        if (outcome.status !== 'valuated') return showMessage({ message: t.locale.update_myprofile2, type: 'default' });
        announceValuationsChanged();
        onValuated(outcome.propertyId);
      },
    });
  }

  return { isWaiting: isBusy, send, stopWaiting: cancel };
}
