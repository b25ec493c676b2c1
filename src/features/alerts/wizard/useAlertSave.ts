import { useLanguageContext } from '@/contexts';
import { goBack } from '@/core/navigation';
import type { SentAlert } from '@/core/records/alert';
import { useWrite } from '@/core/requests';
import { saveAlert } from '../api';

const isNameTaken = (error: unknown) => error instanceof Error && error.message.includes('same name');

/** Saves an alert and leaves the wizard. After a failure the wizard stays as it is. */
export function useAlertSave() {
  const { t, language } = useLanguageContext();
  const { isBusy, run } = useWrite();

  /** `onSaved` runs even when the header's arrow has closed the wizard meanwhile. */
  function save(alert: SentAlert, onSaved?: () => void) {
    void run(() => saveAlert(alert, language).then(onSaved), {
      logLine: alert.Id === undefined ? 'Failed to create alert:' : undefined,
      failureMessage: (error) =>
        isNameTaken(error) ? { message: t.locale.already_available_alarm, type: 'warning' } : t.locale.support_error,
      onDone: () => goBack(),
    });
  }

  return { isSaving: isBusy, save };
}
