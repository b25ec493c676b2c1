import type { SavedFields, UserEdits } from '@/contexts';
import type { UserProfile } from '@/core/records/user';
import { isEqualObjects } from '@/core/text';
import { Languages } from '@/locales';
import { type ProfileSection, saveProfileSection } from '../api';

type StoredProfile = UserProfile | undefined;

export const agencyOf = (profile: StoredProfile, edits: UserEdits['agency'] = {}) => ({
  officeName: edits.officeName ?? profile?.officeName ?? '',
  logoUrl: edits.logoUrl ?? profile?.logoUrl ?? '',
});

/** The codes of the spoken languages in rising order, as the service wants them. */
export const spokenLanguagesOf = (profile: StoredProfile, edits: UserEdits['spokenLanguages'] = {}) =>
  Object.values(Languages).filter((language) => edits[language] ?? profile?.SpokenLanguages?.includes(language));

// The next two functions return what the edits change in the stored profile, or `undefined` if they change nothing.

export function agencyChanges(profile: UserProfile, edits: UserEdits['agency']): ProfileSection | undefined {
  const agency = agencyOf(profile, edits);
  return isEqualObjects(agency, agencyOf(profile)) ? undefined : agency;
}

export function languageChanges(profile: UserProfile, edits: UserEdits['spokenLanguages']): ProfileSection | undefined {
  const SpokenLanguages = spokenLanguagesOf(profile, edits);
  return isEqualObjects(SpokenLanguages, spokenLanguagesOf(profile)) ? undefined : { SpokenLanguages };
}

/** Saves one section. Every section's request must contain the spoken languages too. */
export async function saveSection(stored: UserProfile, section: ProfileSection): Promise<SavedFields> {
  const { SpokenLanguages, lastModifiedDate } = stored;
  const profile = { SpokenLanguages, lastModifiedDate, ...section };
  const answer = await saveProfileSection(profile);
  return { profile: { ...profile, lastModifiedDate: answer.lastModifiedDate ?? lastModifiedDate } };
}
