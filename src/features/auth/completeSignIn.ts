import { identifyToCrashReporter } from '@/core/account';
import { endpoints } from '@/core/endpoints';
import { type AuthTokenRecord, get } from '@/core/http';
import { returnToTabs } from '@/core/navigation';
import type { UserRecord } from '@/core/records/user';
import { setStorageItem, TOKEN_KEY } from '@/core/storage';
import { analytics } from '@/platform/analytics';

export type SetUser = (user: UserRecord) => void;

/** Each endpoint answers in one of three shapes: a pair under `token`, a pair at the top, or a second step. */
export interface SignInAnswer extends Partial<AuthTokenRecord> {
  token?: Partial<AuthTokenRecord> | null;
  verificationToken?: string;
  email?: string;
  phone?: string | null;
}

/**
 * Turns a token pair into a signed-in user: the end of every way of signing in. The pair stays stored when the user
 * record does not arrive. `success` begins the log line for that case.
 */
export async function completeSignIn(tokens: Partial<AuthTokenRecord>, setUser: SetUser, success: string) {
  await setStorageItem(TOKEN_KEY, JSON.stringify(tokens));
  const user = await get<UserRecord>(endpoints.users.me);
  if (!user?.information) return console.error(`${success}, but failed to fetch user details.`);

  setUser(user);
  await analytics.logEvent('login').catch((error: unknown) => console.warn('Failed to report the sign-in:', error));
  returnToTabs();
  identifyToCrashReporter(user);
}
