/** What can happen to the device from outside, with what each event carries. */
export interface DeviceEvents {
  appleCredentialRevoked: null;
  /** The user presses Android's back key. */
  backPress: null;
  /** A link opens the running app. */
  link: string;
  /** The user presses a push message with this payload, or this text of one. */
  pushPress: object | string;
}
