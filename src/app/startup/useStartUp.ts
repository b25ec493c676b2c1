import { useEffect, useEffectEvent, useState } from 'react';
import { useDataContext, useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { findCurrency } from '@/core/options';
import { toCurrencyRates } from '@/core/reference';
import { removeAllCache, removeAllSoundCache } from '@/core/storage';
import { fetchTodaysRates } from '@/services/currencyRates';
import { ensurePolygonCacheDirExists } from '@/services/geography';
import type { LinkHandling } from '../links/useLinks';
import { restoreLanguage, restoreThemeMenu, restoreUser } from './restoreSession';
import { useLaunchPrompts } from './useLaunchPrompts';
import { useOpeningMap } from './useOpeningMap';
import { isUpdateRequired } from './version';

export type StartUpOutcome = 'forcedUpdate' | 'firstRun' | 'normal';

const INTRO_DELAY_MS = 100;

/**
 * Runs once, behind the splash. It has two halves with a render between them, so that the second works with the
 * user, theme and language that the first has restored.
 */
export function useStartUp(links: LinkHandling) {
  const { setUser, setCurrency } = useUserContext();
  const { setThemeMenu } = useThemeContext();
  const { setLanguage } = useLanguageContext();
  const { setCurrencies } = useDataContext();
  const openMap = useOpeningMap(links.hasPlacedMap);

  const [session, setSession] = useState<{ hasKnownLanguage: boolean }>();
  const [outcome, setOutcome] = useState<StartUpOutcome>();
  const [isIntroVisible, setIsIntroVisible] = useState(false);

  const restoreSession = useEffectEvent(async () => {
    await links.checkInitialUrl();
    await Promise.allSettled([removeAllCache(), removeAllSoundCache()]);
    await ensurePolygonCacheDirExists();
    if (await isUpdateRequired()) return setOutcome('forcedUpdate');

    const user = await restoreUser();
    setUser(user);
    setThemeMenu(await restoreThemeMenu());

    const language = await restoreLanguage(user);
    if (language) {
      setLanguage(language);
      setCurrency(findCurrency(user?.information.currency) ?? language.currency);
    }
    setSession({ hasKnownLanguage: language !== undefined });
  });

  const finish = useEffectEvent(async () => {
    const rates = await fetchTodaysRates();
    if (rates) setCurrencies(toCurrencyRates(rates));
    setOutcome(await openMap());
  });

  useEffect(() => {
    void restoreSession();
  }, []);

  useEffect(() => {
    if (session) void finish();
  }, [session]);

  useEffect(() => {
    if (outcome !== 'firstRun') return;
    const timer = setTimeout(() => setIsIntroVisible(true), INTRO_DELAY_MS);
    return () => clearTimeout(timer);
  }, [outcome]);

  useLaunchPrompts(session?.hasKnownLanguage === true);

  return { outcome, isIntroVisible, setIsIntroVisible };
}
