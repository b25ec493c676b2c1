import { useState } from 'react';
import type { PermissionCardState } from '@/components';
import { useCalendarContext } from '@/contexts';
import { useDelay } from '@/core/requests';
import { scheduleUpcomingReminders } from '@/services/calendar';
import { requestNotificationPermissions } from '@/services/calendar/reminders';

/**
 * How long the welcome card is shown once access is granted. It has no button that leads to the calendar, so it closes
 * by itself.
 */
const WELCOME_MS = 4000;

type Step = 'initial' | 'requesting' | 'denied' | 'requestFailed' | 'syncFailed' | 'granted';

export type PermissionRequest = ReturnType<typeof usePermissionRequest>;

/** The steps from the question to the welcome: the permission, the first sync, and the permission for reminders. */
export function usePermissionRequest() {
  const { isAuthorized, requestPermission, triggerSync } = useCalendarContext();
  const [step, setStep] = useState<Step>('initial');
  const welcome = useDelay();
  const reset = () => setStep('initial');

  async function performSyncAfterPermission(): Promise<Step> {
    try {
      await triggerSync();
    } catch (error) {
      console.error('❌ Error triggering sync after permission granted:', error);
      return 'syncFailed';
    }
    if (await requestNotificationPermissions()) void scheduleUpcomingReminders();
    return 'granted';
  }

  async function ask(): Promise<Step> {
    const status = await requestPermission();
    if (status === 'authorized') return performSyncAfterPermission();
    return status === 'denied' ? 'denied' : 'requestFailed';
  }

  async function handleRequestPermission() {
    setStep('requesting');
    const outcome = await ask().catch((error: unknown): Step => {
      console.error('Error requesting calendar permission:', error);
      return 'requestFailed';
    });
    setStep(outcome);
    if (outcome === 'granted') welcome.start(reset, WELCOME_MS);
  }

  function cardState(): PermissionCardState {
    if (step === 'requestFailed' || step === 'syncFailed') return 'error';
    return step === 'requesting' && isAuthorized ? 'syncing' : step;
  }

  return {
    state: cardState(),
    hasSyncFailed: step === 'syncFailed',
    /** Whether the card has to stay, even if the permission has been granted by now. */
    isUnderWay: step === 'requesting' || step === 'syncFailed' || step === 'granted',
    request: handleRequestPermission,
    /** After a failed sync, tries the sync again. After any other failure, returns to the question. */
    retry: step === 'syncFailed' ? handleRequestPermission : reset,
    reset,
  };
}
