import { getStorageItem, setStorageItem } from '@/core/storage';
import { type CalendarPermissionStatus, checkCalendarPermission, requestCalendarPermission } from '@/services/calendar';
import type { Environment } from './calendarState';

const PERMISSION_KEY = 'calendar_permission_status';

/** Checks and requests the calendar permission, and syncs once it is granted. */
export function createAccess({ get, set, calendarAPI, announceChange }: Environment) {
  function setStatus(permissionStatus: CalendarPermissionStatus) {
    set({ permissionStatus, isAuthorized: permissionStatus === 'authorized' });
  }

  async function performComprehensiveSync(restoresYoung?: boolean) {
    const answer = await calendarAPI.performSync(restoresYoung);
    await announceChange();
    return answer;
  }

  async function keepAnswer(status: CalendarPermissionStatus) {
    setStatus(status);
    // The storage logs a failed write. The next launch then doesn't know the permission until it has checked it.
    if (status === 'authorized') await setStorageItem(PERMISSION_KEY, status).catch(() => {});
    return status;
  }

  async function followAnswer(status: CalendarPermissionStatus, restoresYoung?: boolean) {
    if ((await keepAnswer(status)) === 'authorized') await performComprehensiveSync(restoresYoung);
    return status;
  }

  /** Only reads the permission: neither asks the user nor syncs. */
  const checkPermission = async () => keepAnswer(await checkCalendarPermission());

  async function start() {
    if ((await getStorageItem(PERMISSION_KEY)) === 'authorized') setStatus('authorized');
    await followAnswer(await checkCalendarPermission(), true);
    set({ loading: false });
  }

  /**
   * Checks the permission and syncs when the app comes back to the front. While it was in the background, the user may
   * have changed events in the system's calendar app or on another phone, or allowed the calendar or the notifications.
   * A comeback that the system reports during the launch is ignored, because `start` is already doing the same.
   */
  async function followComeback() {
    if (!get().loading) await followAnswer(await checkCalendarPermission());
  }

  /** If the user grants access, this resolves once the first sync is over. `isAuthorized` is true before that. */
  const requestPermission = async () => followAnswer(await requestCalendarPermission());

  /** Rejects if the sync failed. */
  async function triggerSync() {
    const answer = await performComprehensiveSync();
    if (!answer.success) throw new Error(answer.error);
  }

  return { start, followComeback, checkPermission, requestPermission, triggerSync };
}
