import { fetchUserOf, identifyToCrashReporter } from '@/core/domain/account';
import { type AuthTokenRecord, getStoredTokens, replaceTokens } from '@/core/http';
import { closeSignIn } from '@/core/navigation';
import type { UserRecord } from '@/core/records/user';
import { attempt, confirmWrite } from '@/core/requests';
import { analytics } from '@/platform/analytics';
import { signOut } from '@/services/signOut';

export type SetUser = (user: UserRecord) => void;

/** What the sign-in endpoints return: a token pair under `token`, a token pair at the top level, or a second step. */
export interface SignInAnswer extends Partial<AuthTokenRecord> {
  token?: Partial<AuthTokenRecord> | null;
  verificationToken?: string | null;
  email?: string | null;
  phone?: string | null;
}

/** The error for a successful answer without tokens, so that the user is not left waiting. */
export const NO_TOKENS = 'The service has handed out no tokens.';

interface Completion {
  setUser: SetUser;
  /** The signal of the task that signs in. It is aborted when the user leaves the screen where they started it. */
  signal: AbortSignal;
  /**
   * What has succeeded so far, such as "Login successful". If the user's record cannot be read, the error's text begins
   * with it.
   */
  success: string;
}

/**
 * Turns a token pair into a signed-in user: the end of every way of signing in. Nothing changes until the user's record
 * has been read. If that fails, this rejects with a plain `Error`, because a form may report an `HttpError` as a wrong
 * password or code. Returns whether the user is signed in. They are not if they have left the screen meanwhile.
 */
export async function completeSignIn(tokens: Partial<AuthTokenRecord>, completion: Completion): Promise<boolean> {
  const { setUser, signal, success } = completion;
  const outcome = await attempt(() => confirmWrite(fetchUserOf(tokens, signal)));
  if (signal.aborted) return false;
  if (!outcome.isDone) throw new Error(`${success}, but failed to fetch user details.`, { cause: outcome.error });

  // An earlier user may still be signed in, if their record could not be read when the app started.
  if (await getStoredTokens()) await signOut();
  await replaceTokens(tokens);
  setUser(outcome.answer);
  closeSignIn();
  analytics.logEvent('login').catch((error: unknown) => console.warn('Failed to report the sign-in:', error));
  identifyToCrashReporter(outcome.answer);
  return true;
}
