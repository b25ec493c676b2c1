import { HttpError } from '@/core/http';
import { showMessage } from '@/core/messages';
import type { LanguageFile, TextKey } from '@/locales';

export const isRateLimited = (error: unknown) => error instanceof HttpError && error.status === 429;

export function showFailure(t: LanguageFile, text: TextKey): void {
  showMessage({ message: t.locale[text], type: 'danger' });
}

/** Logs a failed request and tells the user `text`, unless the service only wants them to slow down. */
export function failureHandler(t: LanguageFile, logLine: string, text: TextKey) {
  return (error: unknown) => {
    console.error(logLine, error);
    showFailure(t, isRateLimited(error) ? 'too_many_requests' : text);
  };
}
