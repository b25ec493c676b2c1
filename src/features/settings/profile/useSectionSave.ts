import { useRef } from 'react';
import { useSaveOnLeave } from '@/components';
import { useLanguageContext, useUserContext } from '@/contexts';
import { attempt } from '@/core/requests';
import { type ProfileDetailUpdate, saveProfileDetail } from '../api';
import { useTurns } from '../parts/useTurns';

type SavedSections = Required<Omit<ProfileDetailUpdate, 'lastModifiedDate'>>;

interface SectionSave<Draft> {
  /** What the screen holds as it is left. It may first wait for an upload or a translation. */
  draft(): Draft | Promise<Draft>;
  /** None when the draft is what has been saved. */
  changes(draft: Draft, saved: SavedSections): ProfileDetailUpdate | undefined;
  logLine: string;
}

/**
 * Saves a profile section as the user leaves it; the save goes on after the screen has gone. Android's back key saves
 * and stays, so a save may have to wait for an earlier one. Give `handleBackPress` to the page as its `callback`.
 */
export function useSectionSave<Draft>({ draft, changes, logLine }: SectionSave<Draft>) {
  const { t } = useLanguageContext();
  const { user, reloadUser, setIsSavingProfileSection } = useUserContext();
  const profile = user?.information.profile;
  const inTurn = useTurns();
  const unfinished = useRef(0);
  /** Ahead of the user's record, which no longer reaches a screen that has gone. */
  const sent = useRef<ProfileDetailUpdate>({});
  /** Each answer's time goes into the next request. */
  const lastModifiedDate = useRef(profile?.lastModifiedDate ?? undefined);

  function noteModified(date: string | null | undefined) {
    if (date) lastModifiedDate.current = date;
  }

  async function save(left: Draft) {
    const update = changes(left, {
      aboutDetails: profile?.aboutDetails ?? [],
      OfficeName: profile?.officeName ?? '',
      LogoUrl: profile?.logoUrl ?? '',
      SpokenLanguages: profile?.SpokenLanguages ?? null,
      ...sent.current,
    });
    if (!update) return;

    const answer = await saveProfileDetail({
      SpokenLanguages: profile?.SpokenLanguages,
      ...update,
      lastModifiedDate: lastModifiedDate.current ?? update.lastModifiedDate,
    });
    sent.current = update;
    noteModified(answer.lastModifiedDate);
    await reloadUser();
  }

  async function saveInTurn() {
    const left = draft();
    unfinished.current += 1;
    setIsSavingProfileSection(true);
    await attempt(() => inTurn(left, save), { logLine, failureMessage: t.locale.update_myprofile2 });
    unfinished.current -= 1;
    setIsSavingProfileSection(unfinished.current > 0);
  }

  const handleBackPress = () => void saveInTurn();

  useSaveOnLeave(handleBackPress);
  return { handleBackPress, noteModified };
}
