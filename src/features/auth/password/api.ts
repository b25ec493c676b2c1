import { endpoints } from '@/core/endpoints';
import { post } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import { confirmWrite } from '@/core/requests';

/** Makes the service e-mail a link for setting a password. Rejects unless the service confirms that. */
export function requestPasswordLink(email: string, language: LanguageOption) {
  return confirmWrite(post(endpoints.auth.forgotPassword, { email }, { language, skipsRefresh: true }));
}
