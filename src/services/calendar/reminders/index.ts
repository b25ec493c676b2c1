export { alarmToMinutes } from './alarms';
export { updateNotificationConfig } from './config';
export {
  isNotificationFullyEnabled,
  requestNotificationPermissions,
  setUserDisabled,
} from './permission';
export { initializeNotificationSystem } from './presses';
export {
  cancelAllNotificationTriggers,
  scheduleMissingReminders,
  syncNotificationsWithEvents,
  syncSingleEventNotification,
} from './scheduling';
export type { ReminderRemoval, ReminderRequest } from './types';
