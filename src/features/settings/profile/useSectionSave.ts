import { useRef } from 'react';
import { useSaveOnLeave } from '@/components';
import { useLanguageContext, useUserContext } from '@/contexts';
import { updateUser } from '@/core/account';
import { type ProfileDetailUpdate, saveProfileDetail } from '../api';
import { attempt } from '../attempt';

type Changes = ProfileDetailUpdate | undefined;

/**
 * Saves a profile section as the user leaves it; the save goes on after the screen has gone. `changes` answers nothing
 * when there is none, and may first wait for an upload or a translation.
 * Give `handleBackPress` to the page as its `callback`.
 */
export function useSectionSave(changes: () => Changes | Promise<Changes>, logLine: string) {
  const { t } = useLanguageContext();
  const { user, setUser, isSavingProfileSection, setIsSavingProfileSection } = useUserContext();
  const profile = user?.information.profile;
  /** The service refuses a change made on an older state, so each answer's time goes into the next request. */
  const lastModifiedDate = useRef(profile?.lastModifiedDate ?? undefined);

  function noteModified(date: string | undefined) {
    if (date) lastModifiedDate.current = date;
  }

  async function save() {
    setIsSavingProfileSection(true);
    const update = await changes();
    if (update) {
      const body = {
        SpokenLanguages: profile?.SpokenLanguages,
        ...update,
        lastModifiedDate: lastModifiedDate.current ?? update.lastModifiedDate,
      };
      const answer = await attempt(saveProfileDetail(body), logLine, t.locale.update_myprofile2);
      noteModified(answer?.lastModifiedDate);
      if (answer) await updateUser(setUser);
    }
    setIsSavingProfileSection(false);
  }

  function handleBackPress() {
    if (!isSavingProfileSection) void save();
  }

  useSaveOnLeave(handleBackPress);
  return { handleBackPress, noteModified };
}
