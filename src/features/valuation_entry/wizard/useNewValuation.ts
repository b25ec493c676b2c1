import { useContactsContext, useLanguageContext, useUserContext } from '@/contexts';
import { updateUser } from '@/core/account';
import { showMessage } from '@/core/messages';
import { useReplaceScreen } from '@/core/navigation';
import type { QueuedProperty } from '@/core/records/property';
import { useValuationQueue } from '../queue/useValuationQueue';

/** Has a new property valued, and then puts its detail in the wizard's place. */
export function useNewValuation() {
  const { t } = useLanguageContext();
  const { updateContactPropertyCount } = useContactsContext();
  const { setUser } = useUserContext();
  const replaceScreen = useReplaceScreen();
  const { isWaiting, send } = useValuationQueue();

  function onValuation(property: QueuedProperty) {
    send(property, {
      reloadsUser: true,
      onOutcome(outcome) {
        if (outcome.status !== 'valuated') return showMessage({ message: t.locale.update_myprofile2, type: 'default' });
        if (property.ContactIds?.length) updateContactPropertyCount(property.ContactIds, true);
        // The lists load again with the user's record. They have been showing the property as still being valued.
        void updateUser(setUser);
        replaceScreen('ValuationDetail', { Id: outcome.propertyId, First: true });
      },
      onRefused: () => showMessage({ message: t.locale.valuation_takes_time2, type: 'default' }),
    });
  }

  return { isWaiting, onValuation };
}
