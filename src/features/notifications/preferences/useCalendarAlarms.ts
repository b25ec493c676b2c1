import { useEffect, useEffectEvent, useState } from 'react';
import { useDataContext } from '@/contexts';
import { getNotificationPermissionStatus } from '@/core/permissions';
import { useWrite } from '@/core/requests';
import { scheduleUpcomingReminders } from '@/services/calendar';
import {
  cancelAllNotificationTriggers,
  isNotificationFullyEnabled,
  requestNotificationPermissions,
  setUserDisabled,
} from '@/services/calendar/reminders';

async function turnOn(): Promise<void> {
  if (!(await requestNotificationPermissions())) return;
  await setUserDisabled(false);
  await scheduleUpcomingReminders();
}

async function turnOff(): Promise<void> {
  // Disables the reminders before cancelling them, so that none is scheduled in between.
  await setUserDisabled(true);
  await cancelAllNotificationTriggers();
}

const SWITCHING_ON = { step: turnOn, logLine: '❌ Error requesting push notification permissions:' };
const SWITCHING_OFF = { step: turnOff, logLine: '❌ Error disabling push notifications:' };

/** The calendar's alarm switch. It is on only when reminders would really fire. */
export function useCalendarAlarms() {
  const { setNotificationWarning } = useDataContext();
  const [isOn, setIsOn] = useState(false);
  const [isChecking, setIsChecking] = useState(true);
  const switching = useWrite();

  async function initializeAndCheckPermissions() {
    setIsOn(await isNotificationFullyEnabled());
    setNotificationWarning((await getNotificationPermissionStatus()) !== 'granted');
    setIsChecking(false);
  }

  const checkAtStart = useEffectEvent(initializeAndCheckPermissions);
  useEffect(() => {
    void checkAtStart();
  }, []);

  function handlePushNotificationChange(enabled: boolean) {
    const { step, logLine } = enabled ? SWITCHING_ON : SWITCHING_OFF;
    setIsOn(enabled);
    void switching.run(() => step().finally(initializeAndCheckPermissions), { logLine });
  }

  return {
    isOn,
    isChecking,
    isBusy: isChecking || switching.isBusy,
    change: handlePushNotificationChange,
    check: initializeAndCheckPermissions,
  };
}
