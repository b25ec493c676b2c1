import { type CurrencyOption, euroOption, findCurrency } from '@/core/options';
import type { UserRecord } from '@/core/records/user';
import { getStorageItem, setStorageItem } from '@/core/storage';

/** The user's store, as far as the currency goes. */
interface CurrencyHolder {
  get: () => { isLogin: boolean };
  set: (changes: { currency: CurrencyOption | null }) => void;
}

export async function updateUserCurrency(store: CurrencyHolder, user: UserRecord): Promise<void> {
  const { currency } = user.information;
  if (!currency) return;

  store.set({ currency: findCurrency(currency) ?? null });
  // The store logs a failed write.
  await setStorageItem('currency', String(currency)).catch(() => {});
}

/** For a visitor: the currency last used on this device, or else the euro. */
export async function updateCurrency(store: CurrencyHolder): Promise<void> {
  const stored = await getStorageItem('currency');
  if (!store.get().isLogin) store.set({ currency: stored ? (findCurrency(stored) ?? null) : euroOption });
}
