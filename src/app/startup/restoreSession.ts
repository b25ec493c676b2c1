import type { ThemeMenu } from '@/contexts';
import { fetchUser, identifyToCrashReporter } from '@/core/domain/account';
import { HttpError, watchSignIn } from '@/core/http';
import { findLanguage, type LanguageOption, languageList } from '@/core/options';
import type { UserRecord } from '@/core/records/user';
import { getStorageItem, readToken } from '@/core/storage';
import { device } from '@/platform/device';

const isRefusal = (error: unknown) => error instanceof HttpError && (error.status === 401 || error.status === 403);

/**
 * Reads the user whose tokens are stored. The sign-in ends only if the service refuses the tokens. After any other
 * failure, even one of the keychain, the user stays signed in.
 */
export async function restoreUser(): Promise<UserRecord | 'failed' | 'refused' | null> {
  const isSameSignIn = watchSignIn();
  try {
    if (!(await readToken())) return null;
    const user = await fetchUser();
    if (user) identifyToCrashReporter(user);
    return user ?? 'failed';
  } catch (error) {
    console.error('Failed to fetch user (endpoints.users.me):', error);
    if (!isRefusal(error)) return 'failed';
    return isSameSignIn() ? 'refused' : null;
  }
}

export async function restoreThemeMenu(): Promise<ThemeMenu> {
  const stored = await getStorageItem('themeMenu');
  return stored === 'light' || stored === 'dark' ? stored : 'default';
}

/**
 * Returns the user's language, else the stored one, else the device's. Only the first of these that is set counts: if
 * the app does not have that language, returns `undefined`.
 */
export async function restoreLanguage(user: UserRecord | null): Promise<LanguageOption | undefined> {
  const language = user?.information.language;
  if (language) return findLanguage(language);

  const stored = await getStorageItem('language');
  return stored ? findLanguage(stored) : languageList.find(({ code }) => code === device.language);
}
