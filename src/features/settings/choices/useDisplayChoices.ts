import { type SavedFields, useLanguageContext, useUserContext } from '@/contexts';
import type { CurrencyOption, LanguageOption } from '@/core/options';
import { attempt } from '@/core/requests';
import { setStorageItem } from '@/core/storage';
import { saveCurrency, saveCurrencyOfLanguage, saveLanguage } from '../api';

/**
 * Returns one function for the language and one for the currency. Each applies the user's choice at once, takes it back
 * if the service refuses it, and returns whether the choice was kept.
 */
export function useDisplayChoices() {
  const { t, chooseLanguage } = useLanguageContext();
  const { isVisitor, chooseCurrency, changeUser } = useUserContext();

  /** A visitor's choice is kept on the device only. */
  async function isSaved(save: () => Promise<unknown>, saved: SavedFields, logLine: string): Promise<boolean> {
    const send = () => save().then(() => saved);
    return isVisitor || (await attempt(() => changeUser(send), { logLine, failureMessage: t.locale.error })).isDone;
  }

  const applyCurrency = (chosen: CurrencyOption, save: typeof saveCurrency, logLine: string) =>
    chooseCurrency(chosen, () => isSaved(() => save(chosen.value), { currency: chosen.value }, logLine));

  async function setAfterLanguage(chosen: LanguageOption): Promise<boolean> {
    const { value, currency } = chosen;
    const save = () => isSaved(() => saveLanguage(value), { language: value }, 'Error setting language via API:');
    if (!(await chooseLanguage(chosen, save))) return false;

    // `setStorageItem` has logged the failure. The choice still applies until the app is closed.
    await setStorageItem('language', String(value)).catch(() => {});
    await applyCurrency(currency, saveCurrencyOfLanguage, 'Error setting currency via API (after language change):');
    return true;
  }

  return {
    setAfterLanguage,
    setAfterCurrency: (chosen: CurrencyOption) =>
      applyCurrency(chosen, saveCurrency, 'Error setting currency via API:'),
  };
}
