import type { Unsubscribe } from '../listeners';

export interface InboxMessage {
  smsg_id: string;
  is_clicked: boolean;
  message_json: { title: string; message: string; receiveDate: string; targetUrl?: string };
}

/**
 * Push messages, their inbox and in-app messages. Until `start` is called with a key, nothing is sent to the push
 * service, and the inbox is empty.
 */
export interface PushPlatform {
  start(integrationKey: string): void;
  /** The user whom the platform addresses; an empty text for nobody. */
  setContactKey(key: string): void;
  setLogStatus(isOn: boolean): void;
  sendDeviceEvent(table: string, fields: object): Promise<void>;
  /** Asks the system for the notification permission. True when it is granted. */
  promptForPushNotifications(): Promise<boolean>;
  /** The platform's own record of whether the user wants push messages. */
  getUserPermission(): Promise<boolean>;
  setUserPermission(isAllowed: boolean): Promise<void>;
  showRealTimeInApp(screenName: string, parameters?: Record<string, string>): void;
  getInboxMessages(offset: number, count: number): Promise<InboxMessage[]>;
  setInboxMessageAsClicked(id: string): Promise<void>;
  /**
   * Returns the message that was pressed last, as JSON text. That includes one that launched the app. Returns each
   * message only once.
   */
  getLastPushPayload(): Promise<string | null>;
  /** Calls the listener whenever a message may have been pressed. `getLastPushPayload` then tells whether one was. */
  onNotificationClicked(listener: () => void): Unsubscribe;
}
