/*
 * Supplies the card's menu with re-valuation, the choice of an automatic period and deletion,
 * together with the flags that show when the first and last of these are running. Each kind of
 * write has its own useWrite, so their busy states stay apart. The results passed in decide
 * whether a new valuation may start, and refresh loads them again after it.
 */
import { useConfirm } from '@/components';
import { useLanguageContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { useCloseScreen } from '@/core/navigation';
import type { PropertyRecord } from '@/core/records/property';
import { useWrite } from '@/core/requests';
import { useRevaluation } from '@/features/valuation_entry';
import { deleteValuation } from '@/services/valuationList';
import { saveValuationPeriod } from '../api';
import { forgetNoteEdit } from '../notes/noteEdits';
import type { Valuation } from '../useValuation';
import { periodRequest, wasValuedToday } from './cardRules';

/**
 * The actions of the card's menu. The screen, and not the card, calls this hook, because a re-valuation must go on when
 * a reload removes the card.
 */
export function usePropertyOperations({ results, refresh }: Valuation) {
  const { t, language } = useLanguageContext();
  const { isLogin } = useUserContext();
  const close = useCloseScreen();
  const confirm = useConfirm();
  const { isWaiting, startValuation } = useRevaluation();
  const newValue = useWrite('supersedes');
  const periodChoice = useWrite('latestLast');
  const deletion = useWrite();

  function revalue(property: PropertyRecord) {
    // The daily limit is checked against the results already loaded, before anything is started.
    if (wasValuedToday(results)) return showMessage({ message: t.locale.l_warning6, type: 'default' });
    startValuation(property, {
      reloadsUser: isLogin,
      // The reload runs as a write of its own, so that isCalculating covers it too and the old
      // value is not presented as final while the new one loads.
      onValuated: () => void newValue.run(refresh),
    });
  }

  function choosePeriod(property: PropertyRecord, period: number) {
    return periodChoice.run((_, step) => saveValuationPeriod(periodRequest(property, period), language, step), {
      failureMessage: t.locale.error,
      onDone: () => showMessage({ message: t.locale.record_updated, type: 'success' }),
    });
  }

  async function remove({ Id }: PropertyRecord) {
    // Declining the question ends here, before any request.
    if (!(await confirm(t.locale.p_contiuneDelete_1, t.locale.p_contiuneDeleteProperty, t.locale.delete))) return;
    const outcome = await deletion.run(() => deleteValuation(Id), {
      logLine: 'Failed to delete property:',
      failureMessage: t.locale.error,
      // The edit of the note is dropped before the screen closes, and only once the deletion has
      // succeeded, so a failed deletion leaves both in place.
      onDone() {
        forgetNoteEdit(Id);
        close();
      },
    });
    // The outcome may be undefined, and then no success is reported.
    if (outcome?.isDone) showMessage({ message: t.locale.success_delete_property, type: 'success' });
  }

  return { isCalculating: isWaiting || newValue.isBusy, isDeleting: deletion.isBusy, revalue, choosePeriod, remove };
}
