import { getStorageItem, setStorageItem } from '@/core/storage';

export type LoginType = 'phone' | 'email';

const KEY = 'loginType';

/** The mode that the user last chose. It outlives a sign-out. */
export async function recallLoginType(): Promise<LoginType> {
  return (await getStorageItem(KEY)) === 'email' ? 'email' : 'phone';
}

/** The store logs a failed write, and nothing depends on it. */
export const rememberLoginType = (loginType: LoginType) => setStorageItem(KEY, loginType).catch(() => {});
