import { endpoints } from '@/core/endpoints';
import { post } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import { confirmWrite } from '@/core/requests';

/** Asks the service to send the user a link for setting a password, by e-mail. Rejects unless the service confirms. */
export function requestPasswordLink(email: string, language: LanguageOption) {
  return confirmWrite(post(endpoints.auth.forgotPassword, { email }, { language, skipsRefresh: true }));
}
