import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDataContext, useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { onForeground, onReconnect } from '@/core/device';
import type { UserRecord } from '@/core/records/user';
import { useStableHandler } from '@/core/requests';
import { removeAllCache, removeAllSoundCache } from '@/core/storage';
import { ensurePolygonCacheDirExists } from '@/services/geography';
import type { LinkHandling } from '../links/useLinks';
import { getVersion } from './clockDifference';
import { restoreLanguage, restoreThemeMenu, restoreUser } from './restoreSession';
import { createSteps } from './steps';
import { useEndedSignIn } from './useEndedSignIn';
import { useLaunchPrompts } from './useLaunchPrompts';
import { useOpeningMap } from './useOpeningMap';
import { isUpdateRequired } from './version';

export type StartUpOutcome = 'forcedUpdate' | 'firstRun' | 'normal';

const INTRO_DELAY_MS = 100;

/**
 * Starts the app, once and behind the splash: first `restoreSession`, then `finish`. There is a render between the two,
 * so that `finish` works with the user, theme and language that have been restored. A step that fails or gets no answer
 * in time does not hold up the start. It runs again when the network or the app comes back.
 */
export function useStartUp(links: LinkHandling) {
  const { isLogin, setUser, setRetryUser, suggestCurrency } = useUserContext();
  const { setThemeMenu } = useThemeContext();
  const { setLanguage } = useLanguageContext();
  const { readTodaysRates } = useDataContext();
  const [steps] = useState(createSteps);
  const { openMap, placeMap } = useOpeningMap(links, steps);

  const [hasSession, setHasSession] = useState(false);
  const [hasKnownLanguage, setHasKnownLanguage] = useState(false);
  const [outcome, setOutcome] = useState<StartUpOutcome>();
  const [isIntroVisible, setIsIntroVisible] = useState(false);
  const endSignIn = useEndedSignIn(outcome !== undefined);
  const found = useRef({ newerVersion: false, user: false });
  const hasSoughtLanguage = useRef(false);
  const hasReturnedEarly = useRef(false);

  async function applyLanguage(user: UserRecord | null) {
    const language = await restoreLanguage(user);
    const isLate = hasSoughtLanguage.current;
    hasSoughtLanguage.current = true;
    if (!language) return;
    setLanguage(language);
    // If the user's record comes late, the currency of the map's place may already have been suggested. Keep it.
    if (!isLate) suggestCurrency(language.currency);
    setHasKnownLanguage(true);
  }

  const checkVersion = useStableHandler(async () => {
    const isRequired = await isUpdateRequired();
    if (isRequired) {
      found.current.newerVersion = true;
      setOutcome('forcedUpdate');
    }
    return isRequired !== null;
  });

  const loadUser = useStableHandler(async () => {
    if (isLogin) return true;
    setRetryUser(steps.runOwed);
    const user = await restoreUser();
    if (user === 'failed') return false;
    setRetryUser(null);
    if (user === 'refused') await endSignIn();
    if (!user || user === 'refused') return true;

    found.current.user = true;
    setUser(user);
    await applyLanguage(user);
    return true;
  });

  const restoreSession = useEffectEvent(async () => {
    void steps.run(getVersion);
    await steps.waitFor(links.checkInitialUrl());
    await Promise.allSettled([removeAllCache(), removeAllSoundCache()]);
    await ensurePolygonCacheDirExists();
    await steps.run(checkVersion);
    if (found.current.newerVersion) return;

    await steps.run(loadUser);
    setThemeMenu(await restoreThemeMenu());
    if (!found.current.user) await applyLanguage(null);
    setHasSession(true);
  });

  const finish = useEffectEvent(async () => {
    await steps.run(readTodaysRates);
    const opening = await openMap();
    startTransition(() => setOutcome((forced) => forced ?? opening));
  });

  useEffect(() => {
    void restoreSession();
  }, []);

  useEffect(() => {
    if (hasSession) void finish();
  }, [hasSession]);

  useEffect(() => onReconnect(steps.runOwed), [steps]);

  // If the user leaves the app during the launch, the system cuts off the running requests. The steps that failed run
  // again once the launch is over.
  const returnToApp = useEffectEvent(() => {
    hasReturnedEarly.current = outcome === undefined;
    if (outcome) void steps.runOwed();
  });
  useEffect(() => onForeground(() => returnToApp()), []);
  useEffect(() => {
    if (outcome && hasReturnedEarly.current) returnToApp();
  }, [outcome]);

  // On a first run the map is placed behind the intro, and only after the app's first render. Placing it changes a
  // store, and if a store changed during that render, React could not split the render into short pieces.
  const placeBehindIntro = useEffectEvent(placeMap);
  useEffect(() => {
    if (outcome !== 'firstRun') return;
    void placeBehindIntro();
    const timer = setTimeout(() => setIsIntroVisible(true), INTRO_DELAY_MS);
    return () => clearTimeout(timer);
  }, [outcome]);

  useLaunchPrompts(hasKnownLanguage);

  return { outcome, isIntroVisible: isIntroVisible && outcome === 'firstRun', setIsIntroVisible };
}
