import type { ThemeMenu } from '@/contexts';
import { identifyToCrashReporter } from '@/core/account';
import { endpoints } from '@/core/endpoints';
import { get, HttpError } from '@/core/http';
import { findLanguage, type LanguageOption, languageList } from '@/core/options';
import type { UserRecord } from '@/core/records/user';
import { getStorageItem, removeStorageItem, TOKEN_KEY } from '@/core/storage';
import { device } from '@/platform/device';

const isRefusal = (error: unknown) => error instanceof HttpError && (error.status === 401 || error.status === 403);

/** The user of the stored token. A launch without a network or into a server fault leaves the token for the next. */
export async function restoreUser(): Promise<UserRecord | null> {
  if (!(await getStorageItem(TOKEN_KEY))) return null;

  try {
    const user = await get<UserRecord>(endpoints.users.me);
    if (!user) return null;

    identifyToCrashReporter(user);
    return user;
  } catch (error) {
    console.error('Failed to fetch user (endpoints.users.me):', error);
    if (isRefusal(error)) await removeStorageItem(TOKEN_KEY).catch(() => {});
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
