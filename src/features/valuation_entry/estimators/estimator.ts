import type { Coordinate } from '@/core/geometry';
import type { LanguageFile, TextKey } from '@/locales';

/** Works out one fact about a piece of land from its position. */
export interface Estimator<Result> {
  /** Fails with a short English text. */
  estimate(point: Coordinate): Promise<Result>;
  /** The log line of a failure begins with this. */
  failureLog: string;
  /**
   * The messages for the user, each followed by the words to look for in the text of a failure. The user sees the first
   * message for which one of the words is found.
   */
  messages: readonly (readonly [message: TextKey, ...words: string[]])[];
  otherMessage: TextKey;
}

export function getTranslatedError(estimator: Estimator<unknown>, error: unknown, t: LanguageFile): string {
  const text = String(error);
  const rule = estimator.messages.find(([, ...words]) => words.some((word) => text.includes(word)));
  return t.locale[rule?.[0] ?? estimator.otherMessage];
}

/** A record without a position has a latitude or a longitude of 0. */
export const hasPosition = ({ latitude, longitude }: Coordinate) => Boolean(latitude && longitude);

/** Returns whether the test of a service succeeds. A failure is only logged. */
export async function passes(probe: Promise<unknown>, failureLog: string): Promise<boolean> {
  try {
    await probe;
    return true;
  } catch (error) {
    console.error(failureLog, error);
    return false;
  }
}
