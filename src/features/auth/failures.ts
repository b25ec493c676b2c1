import { HttpError } from '@/core/http';
import { showMessage } from '@/core/messages';
import type { LanguageFile, TextKey } from '@/locales';

/**
 * Returns `refusalText` if the service has refused the request. After too many requests it returns the text that says
 * so, and after any other failure the general one.
 */
export function failureTextOf(error: unknown, refusalText: TextKey): TextKey {
  // The service may use a 500 for a refusal. Any status above that is an outage.
  if (!(error instanceof HttpError) || error.status > 500) return 'error';
  return error.status === 429 ? 'too_many_requests' : refusalText;
}

/** Whether the service has definitely refused the request. After a 500 the same request may still succeed. */
export const isRefusal = (error: unknown) => error instanceof HttpError && error.status < 500 && error.status !== 429;

export function showFailure(t: LanguageFile, text: TextKey): void {
  showMessage({ message: t.locale[text], type: 'danger' });
}

/** For `useWrite`: how a failed request is logged, and what the user is told. */
export function failureReport(t: LanguageFile, logLine: string, refusalText: TextKey = 'error') {
  const failureMessage = (error: unknown) => t.locale[failureTextOf(error, refusalText)];
  return { logLine, failureMessage };
}

/** Like `failureReport`, for a step of signing in. */
export function signInReport(...report: Parameters<typeof failureReport>) {
  return { ...failureReport(...report), changesSignIn: true };
}
