import type { SavedFields, UserEdits } from '@/contexts';
import type { UserInformation } from '@/core/records/user';
import { type ProfileInfoUpdate, saveProfileInfo } from '../api';

export type AccountEdits = UserEdits['account'];

const withoutBlanks = (text: string | null | undefined) => text?.replaceAll(' ', '') ?? '';

/** What the form shows: the record, with the user's edits on top. */
export function accountFields({ profile, email, phoneNumber }: UserInformation, edits: AccountEdits) {
  return {
    name: edits.name ?? profile.name ?? '',
    surName: edits.surName ?? profile.surName ?? '',
    userType: edits.userType ?? profile.userType ?? undefined,
    email: edits.email ?? email ?? '',
    phoneNumber: edits.phoneNumber ?? withoutBlanks(phoneNumber),
  };
}

interface Proofs {
  /** True once the field has reported that its value is both valid and verified. */
  isEmailProven: boolean;
  isPhoneProven: boolean;
}

/**
 * The edits that can be saved. An e-mail address or phone number that is not proven is never sent. `isInterrupted`
 * means that the user may come back to finish the form. Until then, an emptied e-mail address or phone number is not
 * sent. Nor is the name, since a saved name cannot be changed again.
 */
export function savableEdits(edits: AccountEdits, proofs: Proofs, { isInterrupted = false } = {}): AccountEdits {
  const { name, surName, userType, email, phoneNumber } = edits;
  const unlessDeleted = (text: string | undefined) => (isInterrupted && text === '' ? undefined : text);
  return {
    ...(!isInterrupted && { name, surName }),
    userType,
    ...(proofs.isEmailProven && { email: unlessDeleted(email) }),
    ...(proofs.isPhoneProven && { phoneNumber: unlessDeleted(phoneNumber) }),
  };
}

/** The fields that the edits change, for the request. `undefined` if the record already has the edited values. */
export function accountChanges(
  { profile, email, phoneNumber }: UserInformation,
  edits: AccountEdits,
): Partial<ProfileInfoUpdate> | undefined {
  const isNew = (entered: string | undefined, stored: string | null | undefined) =>
    entered !== undefined && entered !== (stored ?? '');

  const changes = {
    ...(isNew(edits.name, profile.name) && { name: edits.name }),
    ...(isNew(edits.surName, profile.surName) && { surName: edits.surName }),
    ...(edits.userType !== undefined && edits.userType !== profile.userType && { userType: edits.userType }),
    ...(isNew(edits.email, email) && { email: edits.email }),
    ...(isNew(edits.phoneNumber, withoutBlanks(phoneNumber)) && { phoneNumber: edits.phoneNumber }),
  };
  return Object.keys(changes).length > 0 ? changes : undefined;
}

/** Saves changes of the account. The service needs the whole account in every request. */
export async function saveAccount(
  { profile, twoFactorEnabled, email, phoneNumber }: UserInformation,
  changes: Partial<ProfileInfoUpdate>,
  fingerPrint: string | null,
): Promise<SavedFields> {
  const { name, surName, userType, lastModifiedDate } = profile;
  const stored = { name, surName, lastModifiedDate, twoFactorEnabled, userType, email, phoneNumber, fingerPrint };
  const sent = { ...stored, ...changes };
  const answer = await saveProfileInfo(sent);
  return {
    email: sent.email,
    phoneNumber: sent.phoneNumber,
    twoFactorEnabled: sent.twoFactorEnabled,
    profile: {
      name: sent.name,
      surName: sent.surName,
      userType: sent.userType ?? userType,
      lastModifiedDate: answer.lastModifiedDate ?? lastModifiedDate,
    },
  };
}
