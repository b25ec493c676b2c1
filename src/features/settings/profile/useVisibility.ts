import { useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { updateUser } from '@/core/account';
import { showMessage } from '@/core/messages';
import { type ProfileVisibilityUpdate, saveVisibility } from '../api';
import { attempt } from '../attempt';

export type VisibilityKey = keyof ProfileVisibilityUpdate;

/** The five switches. Every request carries them all, so one change is saved at a time. */
export function useVisibility() {
  const { t } = useLanguageContext();
  const { user, setUser } = useUserContext();
  const information = user?.information;
  const [savingKey, setSavingKey] = useState<VisibilityKey>();
  const [values, setValues] = useState<ProfileVisibilityUpdate>({
    shareProfile: Boolean(information?.profile.shareProfile),
    sharePhone: Boolean(information?.sharePhone),
    AllowDurations: Boolean(information?.allowDurations),
    ShowTransactionCounts: Boolean(information?.showTransactionCounts),
    AllowComment: Boolean(information?.allowComment),
  });

  async function handleVisibilityChange(key: VisibilityKey, value: boolean) {
    if (!information || savingKey) return;
    if (key === 'sharePhone' && value && !information.recommendedFieldsToFill?.isPhoneNumberFilled) {
      showMessage({ message: t.locale.p_update_sharePhone_error, type: 'danger' });
      return;
    }
    const changed = { ...values, [key]: value };
    setValues(changed);
    setSavingKey(key);
    const isSaved = await attempt(saveVisibility(changed), `Error updating setting [${key}]:`, t.locale.error);
    const reload = updateUser(setUser);
    if (isSaved) await reload;
    else setValues(values);
    setSavingKey(undefined);
  }

  return { values, savingKey, handleVisibilityChange };
}
