import type {
  LocalNotification,
  NotificationAction,
  NotificationChannel,
  NotificationPress,
} from '../../localNotifications/interface';

interface LocalNotificationState {
  pending: LocalNotification[];
  channels: Record<string, NotificationChannel>;
  categories: Record<string, NotificationAction[]>;
  /** Set this before the launch to start the app from a pressed notification. */
  launchPress: NotificationPress | null;
  /** Android's "Alarms & reminders" setting. */
  maySetAlarms: boolean;
}

export const localNotifications: LocalNotificationState = {
  pending: [],
  channels: {},
  categories: {},
  launchPress: null,
  maySetAlarms: true,
};
