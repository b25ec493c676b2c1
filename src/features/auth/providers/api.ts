import { endpoints } from '@/core/endpoints';
import { postForAnswer } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import type { SignInAnswer } from '../completeSignIn';
import type { AppleProfileRecord } from './appleProfile';

export type ExternalLoginRequest =
  { provider: 'google'; token: string } | ({ provider: 'apple'; token: string; language: number } & AppleProfileRecord);

export function verifyExternalLogin(request: ExternalLoginRequest, language: LanguageOption) {
  return postForAnswer<SignInAnswer>(endpoints.auth.verifyExternalLogin, request, {
    language,
    skipsRefresh: true,
  });
}
