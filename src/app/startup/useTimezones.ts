import { startTransition, useEffect, useEffectEvent, useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { onForeground } from '@/core/device';
import { calculateTimezones, deviceZoneOnly, getDeviceTimezone } from '@/services/calendar/timezones';

/**
 * The zones that the calendar offers. They are calculated after the start-up has restored the user and the language,
 * and again after a later sign-in or when the device's zone changes. The app does not open before `isComputed` is true,
 * except on the first run or when an update is required.
 */
export function useTimezones(hasStarted: boolean) {
  const { isLogin } = useUserContext();
  const { t } = useLanguageContext();
  const [timezoneInfo, setTimezoneInfo] = useState(deviceZoneOnly);
  const [isComputed, setIsComputed] = useState(false);

  const calculate = useEffectEvent(async (isSignedIn: boolean) => {
    const lacksOptions = isSignedIn && timezoneInfo.timezoneOptions.length === 0;
    const hasTravelled = timezoneInfo.deviceTimezone !== getDeviceTimezone();
    if (isComputed && !lacksOptions && !hasTravelled) return;

    setTimezoneInfo((info) => ({ ...info, isLoading: true }));
    try {
      setTimezoneInfo(await calculateTimezones({ t, isSignedIn, forceRefresh: isComputed }));
    } catch (error) {
      console.error('❌ Navigation: Error calculating timezones:', error);
      setTimezoneInfo((info) => ({ ...info, isLoading: false }));
    }
    startTransition(() => setIsComputed(true));
  });

  useEffect(() => {
    if (!hasStarted) return;
    void calculate(isLogin);
    return onForeground(() => void calculate(isLogin));
  }, [hasStarted, isLogin]);

  return { timezoneInfo, isComputed };
}
