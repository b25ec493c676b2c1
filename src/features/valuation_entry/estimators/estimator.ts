import type { Coordinate } from '@/core/geometry';
import type { LanguageFile, TextKey } from '@/locales';

/** Works out one fact about a piece of land from its position. */
export interface Estimator<Result> {
  /** Fails with a short English text. */
  estimate(point: Coordinate): Promise<Result>;
  /** Leads the log line of a failure. */
  failureLog: string;
  /** The message for a failure is the first here that names words of its text. */
  messages: readonly (readonly [message: TextKey, ...words: string[]])[];
  otherMessage: TextKey;
}

export function getTranslatedError(estimator: Estimator<unknown>, error: unknown, t: LanguageFile): string {
  const text = String(error);
  const rule = estimator.messages.find(([, ...words]) => words.some((word) => text.includes(word)));
  return t.locale[rule?.[0] ?? estimator.otherMessage];
}

/** A latitude or a longitude of 0 is what a record holds in place of none. */
export const hasPosition = ({ latitude, longitude }: Coordinate) => Boolean(latitude && longitude);

/** Whether a probe of a service succeeds. Its failure is only logged. */
export async function passes(probe: Promise<unknown>, failureLog: string): Promise<boolean> {
  try {
    await probe;
    return true;
  } catch (error) {
    console.error(failureLog, error);
    return false;
  }
}
