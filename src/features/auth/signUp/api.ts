import { endpoints } from '@/core/endpoints';
import { getCaptcha, getSuccess, post, withQuery } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import { confirmWrite } from '@/core/requests';
import type { RegistrationRequest } from './registration';

export async function createAccount(request: RegistrationRequest, language: LanguageOption) {
  return confirmWrite(
    post(endpoints.users.main, request, { language, captchaToken: await getCaptcha(), skipsRefresh: true }),
  );
}

/** `captchaToken` is the invisible captcha's answer. */
export function resendConfirmation(captchaToken: string, email: string, language: LanguageOption) {
  const url = withQuery(endpoints.users.emailConfirmation, { captchaToken, email, language: language.value });
  return getSuccess(url, { skipsRefresh: true });
}
