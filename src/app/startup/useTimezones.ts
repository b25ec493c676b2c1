import { startTransition, useEffect, useEffectEvent, useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { onForeground } from '@/core/device';
import type { LanguageFile } from '@/locales';
import { calculateTimezones, deviceZoneOnly, getDeviceTimezone } from '@/services/calendar/timezones';

/**
 * The zones that the calendar offers. They are calculated after the start-up has restored the user and the language,
 * and again after a later sign-in or when the device's zone or the language changes. The app does not open before
 * `isComputed` is true, except on the first run or when an update is required.
 */
export function useTimezones(hasStarted: boolean) {
  const { isLogin } = useUserContext();
  const { t } = useLanguageContext();
  const [timezoneInfo, setTimezoneInfo] = useState(deviceZoneOnly);
  /** The texts in which the latest calculation has named the zones. */
  const [namedIn, setNamedIn] = useState<LanguageFile>();
  const isComputed = namedIn !== undefined;

  const calculate = useEffectEvent(async (isSignedIn: boolean, t: LanguageFile) => {
    const lacksOptions = isSignedIn && timezoneInfo.timezoneOptions.length === 0;
    const hasTravelled = timezoneInfo.deviceTimezone !== getDeviceTimezone();
    if (namedIn === t && !lacksOptions && !hasTravelled) return;

    setTimezoneInfo((info) => ({ ...info, isLoading: true }));
    try {
      setTimezoneInfo(await calculateTimezones({ t, isSignedIn, forceRefresh: isComputed }));
    } catch (error) {
      console.error('❌ Navigation: Error calculating timezones:', error);
      setTimezoneInfo((info) => ({ ...info, isLoading: false }));
    }
    startTransition(() => setNamedIn(t));
  });

  useEffect(() => {
    if (!hasStarted) return;
    void calculate(isLogin, t);
    return onForeground(() => void calculate(isLogin, t));
  }, [hasStarted, isLogin, t]);

  return { timezoneInfo, isComputed };
}
