import { type CurrencyOption, euroOption, findCurrency } from '@/core/options';
import type { UserRecord } from '@/core/records/user';
import { getStorageItem, setStorageItem } from '@/core/storage';
import { type Choose, createSavedChoice } from '../savedChoice';

export interface DisplayCurrency {
  /** The currency in which prices are shown. None until the stored one has been read. */
  currency: CurrencyOption | null;
  /** To be called when the user chooses a currency, which the device then remembers. */
  chooseCurrency: Choose<CurrencyOption>;
  /** Shows the currency of the language or of a place, unless the user has chosen one. */
  suggestCurrency: (currency: CurrencyOption) => void;
  /** Shows the currency of the user who has signed in, or the stored one while nobody is signed in. */
  restoreCurrency: (user: UserRecord | null) => Promise<void>;
}

/** The part of the user's store that the currency needs. */
interface CurrencyStore {
  get: () => { isLogin: boolean };
  set: (changes: Pick<DisplayCurrency, 'currency'>) => void;
}

/** Stores the choice. The storage logs a failed write, and the choice then lasts until the app closes. */
const remember = (currency: number) => setStorageItem('currency', String(currency)).catch(() => {});

export function createDisplayCurrency({ get, set }: CurrencyStore): DisplayCurrency {
  let chosen: CurrencyOption | undefined;
  let suggested = euroOption;

  function show(currency: CurrencyOption | undefined) {
    chosen = currency;
    set({ currency: chosen ?? suggested });
  }

  const choose = createSavedChoice(() => chosen, show);

  return {
    currency: null,
    async chooseCurrency(currency, save) {
      const stands = await choose(currency, save);
      if (stands) await remember(currency.value);
      return stands;
    },
    suggestCurrency(currency) {
      suggested = currency;
      show(chosen);
    },
    async restoreCurrency(user) {
      if (!user) {
        const stored = await getStorageItem('currency');
        if (!get().isLogin) show(findCurrency(stored));
        return;
      }
      const { currency } = user.information;
      if (!currency) return;
      show(findCurrency(currency));
      await remember(currency);
    },
  };
}
