import { useEffect, useRef } from 'react';
import { useSaveOnLeave } from '@/components';
import { type UserEdits, useLanguageContext, useUserContext } from '@/contexts';
import type { UserInformation, UserProfile } from '@/core/records/user';
import { attempt } from '@/core/requests';
import type { ProfileSection } from '../api';
import { saveSection } from './sections';

interface Section<Name extends keyof UserEdits> {
  form: Name;
  /** What the edits change in the stored profile; `undefined` when they change nothing. */
  changes(profile: UserProfile, edits: UserEdits[Name]): ProfileSection | undefined;
  /** Returns the typed text that the form has not yet passed to `enter`. */
  draft?(): UserEdits[Name];
  logLine: string;
}

/**
 * A section of the profile. It is saved when the user leaves its screen, and the save goes on after the screen has
 * closed. Edits that come after that, such as a slow translation, are saved at once.
 */
export function useSection<Name extends keyof UserEdits>({ form, changes, draft, logLine }: Section<Name>) {
  const { t } = useLanguageContext();
  const { userEdits, editUser, saveEdits, holdProfileSections } = useUserContext();
  const hasClosed = useRef(false);

  useEffect(() => {
    hasClosed.current = false;
    return () => {
      hasClosed.current = true;
    };
  }, []);

  async function send({ profile }: UserInformation, edits: UserEdits[Name]) {
    const section = changes(profile, edits);
    return section && saveSection(profile, section);
  }

  function save() {
    if (draft) editUser(form, draft());
    const report = { logLine, failureMessage: t.locale.update_myprofile2 };
    void holdProfileSections(attempt(() => saveEdits(form, send), report));
  }

  const enter: (edits: Parameters<typeof editUser<Name>>[1]) => void = (edits) => {
    editUser(form, edits);
    if (hasClosed.current) save();
  };

  useSaveOnLeave(save);
  return { edits: userEdits[form], enter };
}
