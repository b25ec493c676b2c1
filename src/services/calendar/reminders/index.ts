export { alarmToMinutes } from './alarms';
export { updateNotificationConfig } from './config';
export {
  allowReminders,
  isNotificationFullyEnabled,
  requestNotificationPermissions,
  setUserDisabled,
} from './permission';
export { initializeNotificationSystem } from './presses';
export { cancelAllNotificationTriggers, syncNotificationsWithEvents } from './scheduling';
export type { ReminderRequest } from './types';
