import { useSavedChoice } from '@/components';
import { useLanguageContext, useUserContext } from '@/contexts';
import type { CurrencyOption, LanguageOption } from '@/core/options';
import { attempt } from '@/core/requests';
import { setStorageItem } from '@/core/storage';
import { saveCurrency, saveCurrencyOfLanguage, saveLanguage } from '../api';

/** The store logs a failed write, and the choice still holds for this run. */
const remember = (key: string, value: number) => setStorageItem(key, String(value)).catch(() => {});

/** A choice applies at once. It is stored once the service has taken it, and taken back when the service refuses. */
export function useDisplayChoices() {
  const { t, language, setLanguage } = useLanguageContext();
  const { isLogin, currency, setCurrency } = useUserContext();
  const chooseCurrency = useSavedChoice(currency, setCurrency);
  const chooseLanguage = useSavedChoice(language, setLanguage);

  /** A visitor's choice is only the device's. */
  async function isTaken(save: () => Promise<unknown>, logLine: string): Promise<boolean> {
    return !isLogin || (await attempt(save, { logLine, failureMessage: t.locale.error })).isDone;
  }

  async function applyCurrency(chosen: CurrencyOption, save: typeof saveCurrency, logLine: string): Promise<boolean> {
    const isSaved = await chooseCurrency(chosen, () => isTaken(() => save(chosen.value), logLine));
    if (isSaved) await remember('currency', chosen.value);
    return isSaved;
  }

  async function setAfterLanguage(chosen: LanguageOption): Promise<boolean> {
    const save = () => isTaken(() => saveLanguage(chosen.value), 'Error setting language via API:');
    if (!(await chooseLanguage(chosen, save))) return false;
    await remember('language', chosen.value);
    await applyCurrency(
      chosen.currency,
      saveCurrencyOfLanguage,
      'Error setting currency via API (after language change):',
    );
    return true;
  }

  return {
    setAfterLanguage,
    setAfterCurrency: (chosen: CurrencyOption) =>
      applyCurrency(chosen, saveCurrency, 'Error setting currency via API:'),
  };
}
