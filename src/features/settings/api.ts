import { endpoints } from '@/core/endpoints';
import { serviceMilliseconds } from '@/core/format';
import { del, get, post, put, UPLOAD_MS, withQuery } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import type { CertificateRecord, UserCertificates } from '@/core/records/certificate';
import type { UserProfile } from '@/core/records/user';
import { confirmWrite, type Step } from '@/core/requests';

const { users } = endpoints;

export interface ProfileInfoUpdate {
  name?: string | null;
  surName?: string | null;
  lastModifiedDate?: string | null;
  twoFactorEnabled?: boolean;
  userType?: number | null;
  email?: string | null;
  phoneNumber?: string | null;
  fingerPrint: string | null;
}

export interface ProfileVisibilityUpdate {
  shareProfile: boolean;
  sharePhone: boolean;
  AllowDurations: boolean;
  ShowTransactionCounts: boolean;
  AllowComment: boolean;
}

export type ProfileSection = Pick<
  UserProfile,
  'aboutDetails' | 'officeName' | 'logoUrl' | 'SpokenLanguages' | 'lastModifiedDate'
>;

export interface PasswordChangeRequest {
  confirmPassword: string;
  currentPassword: string;
  newPassword: string;
}

export interface TranslationItem {
  mainLanguage: number;
  targetLanguage: number;
  value: string | null;
  key: 'about' | 'slogan';
  type: 1 | 2;
}

export interface LoginActivity {
  loginDate?: string | null;
  ip?: string | null;
  isMobile?: boolean | null;
}

export interface LastLoginsAnswer {
  succesfulLogins?: LoginActivity[] | null;
  unSuccesfulLogins?: LoginActivity[] | null;
}

interface Saved {
  userId?: unknown;
  lastModifiedDate?: string | null;
}

/** A change of the profile counts as saved only if the service's answer names the user. */
async function saved<Answer extends Saved>(write: Promise<Answer | null>): Promise<Answer> {
  const answer = await confirmWrite(write);
  if (!answer.userId) throw new Error('The service did not save the change.');
  return answer;
}

/** An upload counts as done only if the service's answer says where the file is. */
async function upload(address: string, body: object, language: LanguageOption) {
  const { savedUrl, lastModifiedDate } = await confirmWrite(
    post<{ savedUrl?: string; lastModifiedDate?: string }>(address, body, { language, timeout: UPLOAD_MS }),
  );
  if (!savedUrl) throw new Error('Invalid response from server');
  return { savedUrl, lastModifiedDate };
}

export const saveProfileInfo = (update: ProfileInfoUpdate) => saved(put<Saved>(users.updateUserProfileInfo, update));
export const saveVisibility = (update: ProfileVisibilityUpdate) =>
  saved(put<Saved>(users.updateProfileVisibility, update));
export const saveProfileSection = ({ officeName, logoUrl, lastModifiedDate, ...section }: ProfileSection) =>
  saved(
    put<Saved>(users.updateUserProfileDetail, {
      ...section,
      OfficeName: officeName,
      LogoUrl: logoUrl,
      lastModifiedDate: lastModifiedDate ?? undefined,
    }),
  );
export const saveAvailability = (isAvailable: boolean) =>
  confirmWrite(put(isAvailable ? users.available : users.notAvailable));
export const saveLanguage = (language: number) => confirmWrite(put(withQuery(users.language, { language })));
export const saveCurrency = (currency: number) => confirmWrite(put(withQuery(users.currency, { currency })));
export const saveCurrencyOfLanguage = (currency: number) => confirmWrite(put(users.currency, { currency }));
export const deleteAccount = () => confirmWrite(del(users.main));

/** If the service answers with a text, the text says why it refused the new password. */
export async function changePassword(request: PasswordChangeRequest, language: LanguageOption) {
  const answer = await confirmWrite(post<string | { success?: boolean }>(users.changePassword, request, { language }));
  if (typeof answer !== 'string' && answer.success === false) throw new Error('The service kept the old password.');
  return answer;
}

export const uploadAvatar = (mime: string, base64: string, language: LanguageOption) =>
  upload(users.avatarUpload, { b64S: `data:${mime};base64,${base64}` }, language);
export const uploadLogo = (b64S: string, language: LanguageOption) =>
  upload(endpoints.imageOfficeUpload, { b64S }, language);

export async function translate(data: TranslationItem[], language: LanguageOption): Promise<TranslationItem[]> {
  return (
    (await confirmWrite(post<{ data?: TranslationItem[] | null }>(endpoints.translate, { data }, { language }))).data ??
    []
  );
}

/** Returns the user's last sign-ins, both successful and failed, newest first. */
export async function getLastLogins(signal: AbortSignal) {
  const answer = await get<LastLoginsAnswer>(users.lastLogins, { signal, whenEmpty: {} });
  if (!answer) return null;
  const marked = (logins: LoginActivity[] | null | undefined, isSuccessful: boolean) =>
    logins?.map((login) => ({ ...login, isSuccessful })) ?? [];
  const logins = [...marked(answer.succesfulLogins, true), ...marked(answer.unSuccesfulLogins, false)];
  return logins.sort((a, b) => serviceMilliseconds(b.loginDate) - serviceMilliseconds(a.loginDate));
}

export const getCertificates = (userId: string, signal: AbortSignal) =>
  get<UserCertificates>(withQuery(endpoints.getCert, { userId }), { signal, whenEmpty: {} });

export const deleteCertificate = (certificateId: CertificateRecord['id']) =>
  confirmWrite(del(withQuery(users.certificate.delete, { certificateId }), { certificateId }));

/** Uploads the file, then adds the certificate. The type sent to the service is "pdf" even for pictures. */
export async function addCertificate(
  userId: string,
  b64S: string,
  details: Omit<CertificateRecord, 'id' | 'url'>,
  language: LanguageOption,
  step: Step,
) {
  const { savedUrl } = await upload(users.certificate.upload, { b64S, userId, fileExtention: 'pdf' }, language);
  const body = { userId: { value: userId }, userCertificateList: [{ url: savedUrl, ...details }] };
  return step(() => saved(post<UserCertificates>(users.certificate.add, body, { language })));
}
