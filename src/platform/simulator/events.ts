/** The events that `simulator.emit` can send to the app, each with the type of its payload. */
export interface DeviceEvents {
  appleCredentialRevoked: null;
  /** The user presses Android's back key. */
  backPress: null;
  /** The running camera fails. */
  cameraError: import('../QrScanner/interface').CameraError;
  /** A link opens the running app. */
  link: string;
  /** A pending local notification is shown, and the user presses it or one of its actions. */
  notificationPress: { id: string; actionId?: string };
  /** iOS runs short of memory. */
  memoryWarning: null;
  /** The system ends the processes of the pages in web views, and they load anew. */
  pageEnd: null;
  /** The user presses a push message. The event carries the message's payload, as an object or as text. */
  pushPress: object | string;
  /** The camera sees a QR code with this text, and reports it in every frame. An empty text takes it away. */
  qrCode: string;
  /** The user presses a quick action on the app's icon. */
  shortcutPress: import('../shortcuts/interface').PressedShortcut;
  /** An SMS with this text arrives, and the user lets the app read it. */
  sms: string;
}
