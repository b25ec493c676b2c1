/*
 * Makes the requests of a sign-in with a password: the login, the sending of a code and the check
 * of that code. `login` and `verifySecondStep` return the answer as it comes, and their callers
 * pass it through `confirmWrite`; `sendVerificationCode` does that itself.
 */
import { endpoints } from '@/core/endpoints';
import { post, postForAnswer } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import { confirmWrite } from '@/core/requests';
import type { Channel } from '../code/channels';
import type { SignInAnswer } from '../completeSignIn';

export function login(email: string, password: string, language: LanguageOption) {
  return postForAnswer<SignInAnswer>(
    endpoints.auth.login,
    { email, password, language: language.value },
    { language, skipsRefresh: true },
  );
}

/** Sends the code for the second step of a sign-in. Rejects if none was sent. */
export function sendVerificationCode(verificationToken: string, channel: Channel, language: LanguageOption) {
  const body = { verificationToken, verificationType: channel.value };
  return confirmWrite(post(endpoints.auth.sendVerificationCode, body, { language, skipsRefresh: true }));
}

/**
 * `verificationToken` is the one from the answer to `login`, and `verificationCode` is what the
 * user typed.
 */
export function verifySecondStep(verificationToken: string, verificationCode: string, language: LanguageOption) {
  return postForAnswer<SignInAnswer>(
    endpoints.auth.verification,
    { verificationToken, verificationCode },
    { language, skipsRefresh: true },
  );
}
