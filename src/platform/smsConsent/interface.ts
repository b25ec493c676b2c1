import type { Unsubscribe } from '../listeners';

/**
 * Android asks the user whether the app may read an incoming SMS. On iOS, the keyboard offers the code from the SMS
 * instead.
 */
export interface SmsConsent {
  /**
   * Calls `listener` with the text of each SMS that the user allows the app to read. Never fires on iOS. One listener
   * at a time.
   */
  subscribe(listener: (text: string) => void): Unsubscribe;
}
