import { useEffect, useEffectEvent, useState } from 'react';
import { useDataContext } from '@/contexts';
import { getNotificationPermissionStatus } from '@/core/permissions';
import {
  cancelAllNotificationTriggers,
  isNotificationFullyEnabled,
  requestNotificationPermissions,
  setUserDisabled,
} from '@/services/calendar/reminders';

async function turnOn(): Promise<void> {
  try {
    if (await requestNotificationPermissions()) await setUserDisabled(false);
  } catch (error) {
    console.error('❌ Error requesting push notification permissions:', error);
  }
}

async function turnOff(): Promise<void> {
  try {
    await cancelAllNotificationTriggers();
    await setUserDisabled(true);
  } catch (error) {
    console.error('❌ Error disabling push notifications:', error);
  }
}

/** The calendar's alarm switch. It is on only when reminders would really fire. */
export function useCalendarAlarms() {
  const { setNotificationWarning } = useDataContext();
  const [isOn, setIsOn] = useState(false);
  const [isChecking, setIsChecking] = useState(true);
  const [isChanging, setIsChanging] = useState(false);

  async function initializeAndCheckPermissions() {
    setIsOn(await isNotificationFullyEnabled());
    setNotificationWarning((await getNotificationPermissionStatus()) !== 'granted');
    setIsChecking(false);
  }

  const checkAtStart = useEffectEvent(initializeAndCheckPermissions);
  useEffect(() => {
    void checkAtStart();
  }, []);

  async function handlePushNotificationChange(enabled: boolean) {
    setIsOn(enabled);
    setIsChanging(true);
    await (enabled ? turnOn() : turnOff());
    await initializeAndCheckPermissions();
    setIsChanging(false);
  }

  return {
    isOn,
    isChecking,
    isBusy: isChecking || isChanging,
    change: handlePushNotificationChange,
    check: initializeAndCheckPermissions,
  };
}
