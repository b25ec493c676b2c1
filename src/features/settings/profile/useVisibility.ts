import { useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { useWrite } from '@/core/requests';
import { type ProfileVisibilityUpdate, saveVisibility } from '../api';

export type VisibilityKey = keyof ProfileVisibilityUpdate;

/** The five switches. Every request carries them all, so one change is saved at a time. */
export function useVisibility() {
  const { t } = useLanguageContext();
  const { user, reloadUser } = useUserContext();
  const information = user?.information;
  const { run, isRunning: isSaving } = useWrite<VisibilityKey>();
  const [values, setValues] = useState<ProfileVisibilityUpdate>({
    shareProfile: Boolean(information?.profile.shareProfile),
    sharePhone: Boolean(information?.sharePhone),
    AllowDurations: Boolean(information?.allowDurations),
    ShowTransactionCounts: Boolean(information?.showTransactionCounts),
    AllowComment: Boolean(information?.allowComment),
  });

  function handleVisibilityChange(key: VisibilityKey, value: boolean) {
    if (!information) return;
    if (key === 'sharePhone' && value && !information.recommendedFieldsToFill?.isPhoneNumberFilled) {
      showMessage({ message: t.locale.p_update_sharePhone_error, type: 'danger' });
      return;
    }
    const changed = { ...values, [key]: value };

    async function save() {
      setValues(changed);
      await saveVisibility(changed);
      await reloadUser();
    }

    void run(save, {
      name: key,
      logLine: `Error updating setting [${key}]:`,
      failureMessage: t.locale.error,
      onError() {
        setValues(values);
        void reloadUser();
      },
    });
  }

  return { values, isSaving, handleVisibilityChange };
}
