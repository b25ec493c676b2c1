import { endpoints } from '@/core/endpoints';
import { getCaptcha, getSuccess, HttpError, post, withQuery } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import { confirmWrite } from '@/core/requests';
import { fetchIsInUse } from '../fields/api';
import { EmailInUseError, type RegistrationRequest, registrationFailureText } from './registration';

export async function createAccount(request: RegistrationRequest, language: LanguageOption) {
  const captchaToken = await getCaptcha();
  try {
    return await confirmWrite(post(endpoints.users.main, request, { language, captchaToken, skipsRefresh: true }));
  } catch (error) {
    // The refusal does not say whether the address is already in use, so the app looks that up.
    const isUnexplained = error instanceof HttpError && registrationFailureText(error) === 'error';
    const lookUp = () => fetchIsInUse('email', request.email, { silent: true, skipsRefresh: true });
    throw isUnexplained && (await lookUp()) ? new EmailInUseError(error.message) : error;
  }
}

/** `captchaToken` comes from the `Captcha` component, and not from `getCaptcha` as in `createAccount`. */
export function resendConfirmation(captchaToken: string, email: string, language: LanguageOption) {
  const url = withQuery(endpoints.users.emailConfirmation, { captchaToken, email, language: language.value });
  return getSuccess(url, { skipsRefresh: true });
}
