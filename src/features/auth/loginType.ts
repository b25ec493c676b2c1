import { getStorageItem, setStorageItem } from '@/core/storage';

export type LoginType = 'phone' | 'email';

const KEY = 'loginType';

/** Returns the sign-in mode that the user last chose, even after a sign-out. */
export async function recallLoginType(): Promise<LoginType> {
  return (await getStorageItem(KEY)) === 'email' ? 'email' : 'phone';
}

/** Never rejects: the store logs a failed write, and nothing depends on the write. */
export const rememberLoginType = (loginType: LoginType) => setStorageItem(KEY, loginType).catch(() => {});
