import type { UserInformation } from '@/core/records/user';
import type { ProfileInfoUpdate } from '../api';

export interface AccountFields {
  name: string;
  surName: string;
  userType: number | undefined;
  email: string;
  phone: string;
  /** The field has reported its value both valid and verified. */
  isEmailProven: boolean;
  isPhoneProven: boolean;
}

/** The account as it stands. */
export function currentProfileInfo(
  { profile, twoFactorEnabled, email, phoneNumber }: UserInformation,
  fingerPrint: string | null,
): ProfileInfoUpdate {
  const { name, surName, userType, lastModifiedDate } = profile;
  return { name, surName, lastModifiedDate, twoFactorEnabled, userType, email, phoneNumber, fingerPrint };
}

/**
 * What the user has changed; none when that is nothing. An address or number that is not proven is never sent.
 * `isInterrupted` is for a user who may come back to finish: nothing is deleted, and no name is set, as that is for good.
 */
export function accountChanges(
  stored: ProfileInfoUpdate,
  fields: AccountFields,
  { isInterrupted = false } = {},
): Partial<ProfileInfoUpdate> | undefined {
  const { name, surName, userType, email } = fields;
  const phoneNumber = fields.phone.replaceAll(' ', '');
  const isNew = (text: string, storedText: string | null | undefined) =>
    text !== (storedText ?? '') && !(isInterrupted && text === '');

  const changes = {
    ...(!isInterrupted && isNew(name, stored.name) && { name }),
    ...(!isInterrupted && isNew(surName, stored.surName) && { surName }),
    ...(userType !== (stored.userType ?? undefined) && { userType }),
    ...(fields.isEmailProven && isNew(email, stored.email) && { email }),
    ...(fields.isPhoneProven && isNew(phoneNumber, stored.phoneNumber) && { phoneNumber }),
  };
  return Object.keys(changes).length > 0 ? changes : undefined;
}
