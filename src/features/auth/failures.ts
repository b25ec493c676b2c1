import { HttpError } from '@/core/http';
import { showMessage } from '@/core/messages';
import { UnconfirmedWriteError } from '@/core/requests';
import type { LanguageFile, TextKey } from '@/locales';

/** `refusalText`, unless the service only wants the user to slow down, or has not answered a write at all. */
export function failureTextOf(error: unknown, refusalText: TextKey): TextKey {
  if (error instanceof UnconfirmedWriteError) return 'error';
  return error instanceof HttpError && error.status === 429 ? 'too_many_requests' : refusalText;
}

export function showFailure(t: LanguageFile, text: TextKey): void {
  showMessage({ message: t.locale[text], type: 'danger' });
}

/** Logs a failed request and tells the user. */
export function failureHandler(t: LanguageFile, logLine: string, refusalText: TextKey) {
  return (error: unknown) => {
    console.error(logLine, error);
    showFailure(t, failureTextOf(error, refusalText));
  };
}
