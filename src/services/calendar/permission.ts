/*
 * Puts the platform's answers about the calendar permission into this service's own words. The
 * check and the request both pass through `statusOf`, and the yes-or-no helpers build on them.
 */
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/interface';

const statuses = { granted: 'authorized', denied: 'denied', notDetermined: 'undetermined' } as const;

export type CalendarPermissionStatus = (typeof statuses)[PermissionStatus];

async function statusOf(answer: Promise<PermissionStatus>): Promise<CalendarPermissionStatus> {
  try {
    return statuses[await answer];
  } catch (error) {
    console.error('❌ Error reading calendar permission:', error);
    // A failed answer counts as a refusal, so callers need no error handling for it. After a
    // failed check, `ensurePermission` still goes on to ask the user.
    return 'denied';
  }
}

export const checkCalendarPermission = () => statusOf(permissions.check('calendar'));
export const requestCalendarPermission = () => statusOf(permissions.request('calendar'));

export const hasPermission = async () => (await checkCalendarPermission()) === 'authorized';

/** Whether the app may use the calendars. If the permission is missing, asks the user for it. */
export const ensurePermission = async () =>
  (await hasPermission()) || (await requestCalendarPermission()) === 'authorized';
