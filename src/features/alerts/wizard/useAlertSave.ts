import { useContactsContext, useLanguageContext } from '@/contexts';
import { useCloseScreen } from '@/core/navigation';
import type { SentAlert } from '@/core/records/alert';
import { type Step, useWrite } from '@/core/requests';
import { saveAlert } from '../api';

const isNameTaken = (error: unknown) => error instanceof Error && error.message.includes('same name');

/** Saves an alert and leaves the wizard. After a failure the wizard stays as it is. */
export function useAlertSave() {
  const { t, language } = useLanguageContext();
  const { refreshServerContacts } = useContactsContext();
  const { isBusy, run } = useWrite();
  const close = useCloseScreen();

  /** `onSaved` runs even when the header's arrow has closed the wizard meanwhile. */
  function save(
    prepare: () => Promise<SentAlert>,
    { onSaved, logLine }: { onSaved?: () => void; logLine?: string } = {},
  ) {
    async function send(_: AbortSignal, step: Step) {
      const alert = await prepare();
      await step(() => saveAlert(alert, language));
      onSaved?.();
      // Each contact's record holds its number of alerts, and an edit may have linked or unlinked contacts.
      if (alert.Id !== undefined) void refreshServerContacts();
    }

    void run(send, {
      logLine,
      failureMessage: (error) =>
        isNameTaken(error) ? { message: t.locale.already_available_alarm, type: 'warning' } : t.locale.support_error,
      onDone: close,
    });
  }

  return { isSaving: isBusy, save };
}
