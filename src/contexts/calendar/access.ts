import { getStorageItem, setStorageItem } from '@/core/storage';
import { type CalendarPermissionStatus, checkCalendarPermission, requestCalendarPermission } from '@/services/calendar';
import type { Environment } from './calendarState';

const PERMISSION_KEY = 'calendar_permission_status';

/** The permission, and the sync that follows it. */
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
    // The failure is logged there, and costs only the head start of the next launch.
    if (status === 'authorized') await setStorageItem(PERMISSION_KEY, status).catch(() => {});
    return status;
  }

  async function followAnswer(status: CalendarPermissionStatus, restoresYoung?: boolean) {
    if ((await keepAnswer(status)) === 'authorized') await performComprehensiveSync(restoresYoung);
    return status;
  }

  /** Neither asks the user nor syncs. */
  const checkPermission = async () => keepAnswer(await checkCalendarPermission());

  async function start() {
    if ((await getStorageItem(PERMISSION_KEY)) === 'authorized') setStatus('authorized');
    await followAnswer(await checkCalendarPermission(), true);
    set({ loading: false });
  }

  /**
   * Meanwhile the user may have changed events in the system's calendar app or on another phone, and have allowed the
   * calendar and the notifications. The system also tells of a comeback at a launch, which does all this by itself.
   */
  async function followComeback() {
    if (!get().loading) await followAnswer(await checkCalendarPermission());
  }

  /** After a grant it answers once the first sync is over; `isAuthorized` is true before that. */
  const requestPermission = async () => followAnswer(await requestCalendarPermission());

  /** Rejects when the sync broke off. */
  async function triggerSync() {
    const answer = await performComprehensiveSync();
    if (!answer.success) throw new Error(answer.error);
  }

  return { start, followComeback, checkPermission, requestPermission, triggerSync };
}
