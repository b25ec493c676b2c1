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

/** The account as it stands, without its user type. */
export function currentProfileInfo(
  { profile, twoFactorEnabled, email, phoneNumber }: UserInformation,
  fingerPrint: string | null,
): ProfileInfoUpdate {
  const { name, surName, lastModifiedDate } = profile;
  return { name, surName, lastModifiedDate, twoFactorEnabled, email, phoneNumber, fingerPrint };
}

/** What the user has changed; none when that is nothing. An address or number that is not proven is never sent. */
export function accountChanges(
  { profile, email, phoneNumber }: UserInformation,
  fields: AccountFields,
): Partial<ProfileInfoUpdate> | undefined {
  const phone = fields.phone.replaceAll(' ', '');
  const changes = {
    ...(fields.name !== (profile.name ?? '') && { name: fields.name }),
    ...(fields.surName !== (profile.surName ?? '') && { surName: fields.surName }),
    ...(fields.userType !== profile.userType && { userType: fields.userType }),
    ...(fields.isEmailProven && fields.email !== (email ?? '') && { email: fields.email }),
    ...(fields.isPhoneProven && phone !== (phoneNumber ?? '') && { phoneNumber: phone }),
  };
  return Object.keys(changes).length > 0 ? changes : undefined;
}
