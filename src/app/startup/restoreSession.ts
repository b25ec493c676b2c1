import type { ThemeMenu } from '@/contexts';
import { fetchUser, identifyToCrashReporter } from '@/core/domain/account';
import { HttpError, watchSignIn } from '@/core/http';
import { findLanguage, type LanguageOption, languageList } from '@/core/options';
import type { UserRecord } from '@/core/records/user';
import { getStorageItem, readToken } from '@/core/storage';
import { device } from '@/platform/device';

const isRefusal = (error: unknown) => error instanceof HttpError && (error.status === 401 || error.status === 403);

/** The user of the stored pair. Only a refusal ends the sign-in: after any other failure, the keychain's too, it stands. */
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

/** The user's, else the stored, else the device's. The first source that exists decides, even for an unknown one. */
export async function restoreLanguage(user: UserRecord | null): Promise<LanguageOption | undefined> {
  if (user) return findLanguage(user.information.language);

  const stored = await getStorageItem('language');
  return stored ? findLanguage(stored) : languageList.find(({ code }) => code === device.language);
}
