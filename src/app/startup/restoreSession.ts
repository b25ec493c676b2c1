import type { ThemeMenu } from '@/contexts';
import { fetchUser, identifyToCrashReporter } from '@/core/domain/account';
import { HttpError, watchSignIn } from '@/core/http';
import { findLanguage, type LanguageOption, languageList } from '@/core/options';
import type { UserRecord } from '@/core/records/user';
import { getStorageItem, TOKEN_KEY } from '@/core/storage';
import { device } from '@/platform/device';
import { signOut } from '@/services/signOut';

const isRefusal = (error: unknown) => error instanceof HttpError && (error.status === 401 || error.status === 403);

/** The user of the stored token. Only a refusal ends the sign-in: after any other failure the token stays. */
export async function restoreUser(): Promise<UserRecord | 'failed' | null> {
  if (!(await getStorageItem(TOKEN_KEY))) return null;

  const isSameSignIn = watchSignIn();
  try {
    const user = await fetchUser();
    if (user) identifyToCrashReporter(user);
    return user ?? 'failed';
  } catch (error) {
    console.error('Failed to fetch user (endpoints.users.me):', error);
    if (!isRefusal(error)) return 'failed';
    if (isSameSignIn()) await signOut();
    return null;
  }
}

export async function restoreThemeMenu(): Promise<ThemeMenu> {
  const stored = await getStorageItem('themeMenu');
  return stored === 'light' || stored === 'dark' ? stored : 'default';
}

/** The user's, else the stored, else the device's. The first source that exists decides, even for an unknown one. */
export async function restoreLanguage(user: UserRecord | null): Promise<LanguageOption | undefined> {
  if (user) return findLanguage(user.information.language);

  const stored = await getStorageItem('language');
  return stored ? findLanguage(stored) : languageList.find(({ code }) => code === device.language);
}
