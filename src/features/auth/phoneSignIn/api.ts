import { endpoints } from '@/core/endpoints';
import { getCaptcha, postForAnswer } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import { confirmWrite } from '@/core/requests';
import type { Channel } from '../code/channels';
import { NOT_SENT, sentCode } from '../code/sentCode';
import type { SignInAnswer } from '../completeSignIn';
import { registrationOrigin } from '../registrationOrigin';

export interface CodeAnswer {
  verificationToken: string;
  code: string;
}

export interface CheckedCode {
  success?: boolean;
  /** At least one account uses the phone number or e-mail address that the code went to. */
  registered?: boolean | null;
  registeredUsers?: { registeredUsersCount?: number | null; registeredAddresses?: string[] | null } | null;
}

export interface PhoneRegistration {
  email: string | null;
  phoneNumber: string;
  validateRequest: CodeAnswer;
}

/** Rejects if the service gives no answer, so that a missing answer is not taken for a wrong code. */
async function postWithCaptcha<Answer>(url: string, body: object, language: LanguageOption) {
  return confirmWrite(
    postForAnswer<Answer>(url, body, { language, captchaToken: await getCaptcha(), skipsRefresh: true }),
  );
}

export function sendFirstCode(channel: Channel, verificationAddress: string, language: LanguageOption) {
  const body = { verificationType: channel.value, verificationAddress, language: language.value };
  return sentCode(postWithCaptcha(endpoints.auth.sendCodeForMobile, body, language));
}

export async function resendCode(channel: Channel, verificationToken: string, language: LanguageOption) {
  const body = { verificationToken, verificationType: channel.value };
  const answer = await postWithCaptcha<{ sendStatus?: boolean }>(endpoints.auth.sendCodeForMobile, body, language);
  if (!answer.sendStatus) throw new Error(NOT_SENT);
}

export function checkUserAndVerifyCode(codeAnswer: CodeAnswer, language: LanguageOption) {
  return postWithCaptcha<CheckedCode>(endpoints.auth.checkUserAndVerifyCode, codeAnswer, language);
}

/** Signs in to the account with this phone number or e-mail address, and creates one if there is none. */
export function registerAndLogin(registration: PhoneRegistration, visitorId: string | null, language: LanguageOption) {
  const body = {
    ...registration,
    fingerPrint: visitorId ?? undefined,
    language: language.value,
    ...registrationOrigin,
    isLead: true,
  };
  return postWithCaptcha<SignInAnswer>(endpoints.auth.registerAndLogin, body, language);
}
