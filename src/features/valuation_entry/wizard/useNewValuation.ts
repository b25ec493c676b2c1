import { useContactsContext } from '@/contexts';
import { useReplaceScreen } from '@/core/navigation';
import type { QueuedProperty } from '@/core/records/property';
import { useValuationQueue } from '../queue/useValuationQueue';

/** Has a new property valued, and then puts its detail in the wizard's place. */
export function useNewValuation() {
  const { updateContactPropertyCount } = useContactsContext();
  const replaceScreen = useReplaceScreen();
  const { isWaiting, isLocked, send } = useValuationQueue();

  function onValuation(property: QueuedProperty) {
    send(() => property, {
      reloadsUser: true,
      onValuated(Id) {
        if (property.ContactIds?.length) updateContactPropertyCount(property.ContactIds, true);
        replaceScreen('ValuationDetail', { Id, First: true });
      },
    });
  }

  return { isWaiting, isLocked, onValuation };
}
