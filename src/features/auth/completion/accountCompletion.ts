import type { BreadcrumbRecord } from '@/core/geometry';
import type { UserInformation } from '@/core/records/user';
import { BASIC_CONSENTS, consentCodes } from '../consent/consentCodes';
import { withoutBlanks } from '../fields/phoneText';
import { consentsToAgentContact, hasRequiredAnswers, type ProfileAnswers } from '../profile/profileAnswers';
import { registrationOrigin } from '../registrationOrigin';

export interface CompletionForm extends ProfileAnswers {
  email: string;
  isValidEmail: boolean;
  isEmailConfirmed: boolean;
  phone: string;
  isValidPhone: boolean;
  isPhoneConfirmed: boolean;
  allowsEmails: boolean;
  allowsSms: boolean;
}

/** The service fills in a missing name as "Guest" and, after a sign-up through Apple, a missing surname as "Apple". */
function realNames({ profile: { name, surName } }: UserInformation) {
  return { name: name === 'Guest' ? '' : (name ?? ''), surName: surName === 'Apple' ? '' : (surName ?? '') };
}

/** Whether the user has to go through `CompleteAccount`. */
export function isAccountIncomplete(information: UserInformation): boolean {
  const { name, surName } = realNames(information);
  return !name || !surName || !BASIC_CONSENTS.every((code) => information.permissions?.includes(code));
}

export function completionFormOf(information: UserInformation): CompletionForm {
  return {
    ...realNames(information),
    allowsAgentContact: false,
    email: information.email ?? '',
    isValidEmail: false,
    isEmailConfirmed: false,
    phone: information.phoneNumber ?? '',
    isValidPhone: false,
    isPhoneConfirmed: false,
    allowsEmails: Boolean(information.email),
    allowsSms: Boolean(information.phoneNumber),
  };
}

/**
 * Whether the form can be sent. An e-mail address or phone number that the account already has is neither asked for nor
 * checked, even if the service recommends filling it in.
 */
export function canComplete(form: CompletionForm, information: UserInformation): boolean {
  const { email, phoneNumber, recommendedFieldsToFill: filled } = information;
  const isEmailSettled = !!email || !!filled?.isEmailFilled || (form.isValidEmail && form.isEmailConfirmed);
  const isPhoneSettled = !!phoneNumber || !!filled?.isPhoneNumberFilled || (form.isValidPhone && form.isPhoneConfirmed);
  return hasRequiredAnswers(form) && isEmailSettled && isPhoneSettled;
}

const pick = <Source extends object, Key extends keyof Source>(source: Source, ...keys: Key[]) =>
  Object.fromEntries(keys.map((key) => [key, source[key]]));

interface Circumstances {
  /** Where the map is, for an account without a place of its own. */
  country?: BreadcrumbRecord;
  city?: BreadcrumbRecord;
  visitorId: string | null;
}

export type AccountCompletionRequest = ReturnType<typeof accountCompletionRequest>;

/** The service replaces the whole account, so fields that the form does not ask for are sent back unchanged. */
export function accountCompletionRequest(
  form: CompletionForm,
  information: UserInformation,
  { country, city, visitorId }: Circumstances,
) {
  const { profile } = information;
  const names = { name: form.name.trim(), surName: form.surName.trim() };

  return {
    ...registrationOrigin,
    ...pick(information, 'id', 'role', 'roleName', 'language', 'currency', 'company', 'registrationDate'),
    ...pick(information, 'allowComment', 'allowDurations', 'showTransactionCounts', 'sharePhone', 'googleClickId'),
    ...pick(information, 'emailConfirmed', 'twoFactorEnabled', 'loginControlType', 'isBlocked', 'blackList'),
    ...names,
    email: form.email,
    phoneNumber: withoutBlanks(form.phone),
    lastLoginDate: profile.lastLoginDate,
    countryId: information.countryId || country?.id || null,
    countryName: information.countryName || country?.label || null,
    cityId: information.cityId || city?.id || null,
    cityName: information.cityName || city?.label || null,
    permissions: consentCodes({
      // Without an address the box is hidden, and its tick no longer counts.
      emails: form.allowsEmails && form.email !== '',
      sms: form.allowsSms && form.phone !== '',
      agentContact: consentsToAgentContact(form),
    }),
    profile: {
      ...pick(profile, 'SpokenLanguages', 'aboutDetails', 'avatarUrl', 'logoUrl', 'officeName', 'shareProfile'),
      ...pick(profile, 'language', 'useDarkMode', 'recordHolderId'),
      ...pick(profile, 'registrationDate', 'lastLoginDate', 'lastModifiedDate'),
      ...names,
      userType: form.userType?.value,
    },
    registerReason: form.reason?.value,
    fingerPrint: visitorId ?? undefined,
  };
}
