import { useState } from 'react';
import { useLanguageContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { goBack } from '@/core/navigation';
import type { AlertRecord } from '@/core/records/alert';
import { useLatestRequest } from '@/core/requests';
import { saveAlert } from '../api';

/** Saves an alert and leaves the wizard. After a failure the wizard stays as it is. */
export function useAlertSave() {
  const { t, language } = useLanguageContext();
  const latest = useLatestRequest();
  const [isSaving, setIsSaving] = useState(false);

  function report(error: unknown, isNew: boolean) {
    if (isNew) console.error('Failed to create alert:', error);
    if (error instanceof Error && error.message.includes('same name')) {
      showMessage({ message: t.locale.already_available_alarm, type: 'warning' });
    } else {
      showMessage({ message: t.locale.support_error, type: 'danger' });
    }
  }

  /** The outcome is reported even when the header's arrow has closed the wizard meanwhile; only the leaving is not. */
  function save(alert: AlertRecord, onSaved?: () => void) {
    const write = () =>
      saveAlert(alert, language).then(
        () => {
          onSaved?.();
          return true;
        },
        (error) => report(error, alert.Id === undefined),
      );

    setIsSaving(true);
    void latest.run(write, { onAnswer: (isSaved) => (isSaved ? goBack() : setIsSaving(false)) });
  }

  return { isSaving, save };
}
