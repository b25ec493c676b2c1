import { fetchUser, identifyToCrashReporter } from '@/core/domain/account';
import { type AuthTokenRecord, getStoredTokens, replaceTokens } from '@/core/http';
import { returnToTabs } from '@/core/navigation';
import type { UserRecord } from '@/core/records/user';
import { attempt, confirmWrite } from '@/core/requests';
import { analytics } from '@/platform/analytics';
import { signOut } from '@/services/signOut';

export type SetUser = (user: UserRecord) => void;

/** Each endpoint answers in one of three shapes: a pair under `token`, a pair at the top, or a second step. */
export interface SignInAnswer extends Partial<AuthTokenRecord> {
  token?: Partial<AuthTokenRecord> | null;
  verificationToken?: string | null;
  email?: string | null;
  phone?: string | null;
}

/** For a success that signs nobody in, which must not leave the user waiting. */
export const NO_TOKENS = 'The service has handed out no tokens.';

/**
 * Turns a token pair into a signed-in user: the end of every way of signing in. Without the user's record it removes the
 * pair again and rejects, with an error that no form takes for a refusal. `success` begins that error's text.
 */
export async function completeSignIn(tokens: Partial<AuthTokenRecord>, setUser: SetUser, success: string) {
  const endsEarlierSignIn = (await getStoredTokens()) !== null;
  await replaceTokens(tokens);

  const outcome = await attempt(() => confirmWrite(fetchUser()));
  if (!outcome.isDone) {
    await (endsEarlierSignIn ? signOut() : replaceTokens(null));
    throw new Error(`${success}, but failed to fetch user details.`, { cause: outcome.error });
  }

  setUser(outcome.answer);
  analytics.logEvent('login').catch((error: unknown) => console.warn('Failed to report the sign-in:', error));
  returnToTabs();
  identifyToCrashReporter(outcome.answer);
}
