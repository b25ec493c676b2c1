export type PermissionName = 'calendar' | 'contacts' | 'location' | 'notifications' | 'camera' | 'microphone';

/** Android cannot tell "never asked" from "refused", so there it is only ever "granted" or "denied". */
export type PermissionStatus = 'granted' | 'denied' | 'notDetermined';

/** Android shows it before asking someone who has refused once. */
export interface PermissionRationale {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative: string;
}

export interface Permissions {
  check(name: PermissionName): Promise<PermissionStatus>;
  /** False once the system has stopped showing its prompt, and only its settings can grant the permission. */
  canAskAgain(name: PermissionName): Promise<boolean>;
  request(name: PermissionName, rationale?: PermissionRationale): Promise<PermissionStatus>;
}
