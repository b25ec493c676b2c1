import { useContactsContext, useLanguageContext } from '@/contexts';
import { useReplaceScreen } from '@/core/navigation';
import type { QueuedProperty } from '@/core/records/property';
import { queueProperty } from '../queue/runValuation';
import { useValuationQueue } from '../queue/useValuationQueue';

/** Sends a new property to be valued. Once it has a value, its detail screen replaces the wizard. */
export function useNewValuation() {
  const { updateContactPropertyCount } = useContactsContext();
  const { language } = useLanguageContext();
  const replaceScreen = useReplaceScreen();
  const { isWaiting, isLocked, send } = useValuationQueue();

  function onValuation(property: QueuedProperty) {
    send(() => queueProperty(property, language), {
      reloadsUser: true,
      onValuated(Id) {
        if (property.ContactIds?.length) updateContactPropertyCount(property.ContactIds, true);
        replaceScreen('ValuationDetail', { Id, First: true });
      },
    });
  }

  return { isWaiting, isLocked, onValuation };
}
