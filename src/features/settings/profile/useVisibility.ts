/*
 * Shows the visibility switches and saves a change to one of them. A tap goes through `run` to
 * `changeUser`, which hands a stored record to `changeVisibility`; that sends the merged set and
 * returns the same values as fields of the user's record. While the save is busy, the wanted value
 * lies over the stored one.
 */
import { useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import type { UserInformation } from '@/core/records/user';
import { useWrite } from '@/core/requests';
import { type ProfileVisibilityUpdate, saveVisibility } from '../api';

export type VisibilityKey = keyof ProfileVisibilityUpdate;

/**
 * A missing record or field counts as off.
 */
const visibilityOf = (information: UserInformation | undefined): ProfileVisibilityUpdate => ({
  shareProfile: Boolean(information?.profile.shareProfile),
  sharePhone: Boolean(information?.sharePhone),
  AllowDurations: Boolean(information?.allowDurations),
  ShowTransactionCounts: Boolean(information?.showTransactionCounts),
  AllowComment: Boolean(information?.allowComment),
});

export async function changeVisibility(stored: UserInformation, change: Partial<ProfileVisibilityUpdate>) {
  // The change is spread last so that it wins over the stored value.
  const visibility = { ...visibilityOf(stored), ...change };
  await saveVisibility(visibility);
  // The request and the record name and nest these values differently: `AllowComment` becomes
  // `allowComment`, and `shareProfile` belongs inside `profile`.
  const { shareProfile, sharePhone, AllowDurations, ShowTransactionCounts, AllowComment } = visibility;
  return {
    sharePhone,
    allowDurations: AllowDurations,
    showTransactionCounts: ShowTransactionCounts,
    allowComment: AllowComment,
    profile: { shareProfile },
  };
}

/**
 * The five switches of the profile's visibility. Every request contains all five, so only one change is saved at a
 * time, and it starts from a freshly loaded record.
 */
export function useVisibility() {
  const { t } = useLanguageContext();
  const { user, changeUser } = useUserContext();
  const information = user?.information;
  const { run, isBusy, isRunning: isSaving } = useWrite<VisibilityKey>();
  const [wanted, setWanted] = useState<Partial<ProfileVisibilityUpdate>>({});

  function handleVisibilityChange(key: VisibilityKey, value: boolean) {
    // Sharing the phone number needs a number on record, and is also refused while no record is
    // loaded. Switching it off is not restricted.
    if (key === 'sharePhone' && value && !information?.recommendedFieldsToFill?.isPhoneNumberFilled) {
      showMessage({ message: t.locale.p_update_sharePhone_error, type: 'danger' });
      return;
    }

    async function save() {
      const change = { [key]: value };
      setWanted(change);
      await changeUser((stored) => changeVisibility(stored, change), { readsFirst: true });
    }

    void run(save, {
      name: key,
      logLine: `Error updating setting [${key}]:`,
      failureMessage: t.locale.error,
    });
  }

  // Spreading `false` adds nothing, so once the write ends the switches follow the record again,
  // also after a failed save.
  return { values: { ...visibilityOf(information), ...(isBusy && wanted) }, isSaving, handleVisibilityChange };
}
