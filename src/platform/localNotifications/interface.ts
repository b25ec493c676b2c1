import type { Unsubscribe } from '../listeners';

export interface NotificationChannel {
  id: string;
  name: string;
  importance: 'default' | 'high';
  /** A sound file of the app. Without one, the system's sound is played. */
  sound?: string;
  vibrates: boolean;
  usesLights: boolean;
  showsBadge: boolean;
}

export interface NotificationAction {
  id: string;
  title: string;
  opensApp: boolean;
}

export type NotificationData = Readonly<Record<string, string | undefined>>;

export interface LocalNotification {
  id: string;
  title: string;
  body: string;
  data: NotificationData;
  /** Milliseconds since the epoch. */
  fireAt: number;
  /** On Android the channel decides the sound and the importance. */
  channelId: string;
  /** The category whose actions the notification shows. */
  categoryId: string;
  sound: string;
}

export type PendingNotification = Pick<LocalNotification, 'id' | 'title' | 'body' | 'data'>;

export interface NotificationPress {
  data: NotificationData;
  /** The action that was pressed; `undefined` for a press on the notification itself. */
  actionId?: string;
}

/** Notifications that the app schedules itself. They need the permission "notifications". */
export interface LocalNotifications {
  /** Call once at launch. Notifications then show over the open app too. A pressed action removes its notification. */
  start(): void;
  /** Makes or renames a channel. Only Android has them. */
  setChannel(channel: NotificationChannel): Promise<void>;
  setCategory(id: string, actions: NotificationAction[]): Promise<void>;
  /** Replaces a pending notification with the same id. */
  schedule(notification: LocalNotification): Promise<void>;
  /** How many notifications can be pending at once. iOS drops any further ones, and Android refuses them. */
  pendingLimit(): number;
  getPending(): Promise<PendingNotification[]>;
  /** Cancels a pending notification, or removes one that is already shown. */
  cancel(id: string): Promise<void>;
  cancelAll(): Promise<void>;
  /**
   * Calls `listener` for presses while the app runs, also in the background. Each press is reported once, here or by
   * `takeLaunchPress`.
   */
  onPress(listener: (press: NotificationPress) => void): Unsubscribe;
  /** The press that launched the app, or the last one that nobody was listening for. */
  takeLaunchPress(): NotificationPress | null;
  /**
   * Whether Android may delay notifications, by up to an hour, until the user allows the app to set alarms. Once they do,
   * the pending ones are set anew.
   */
  needsAlarmSetting(): boolean;
  openAlarmSetting(): Promise<void>;
}
