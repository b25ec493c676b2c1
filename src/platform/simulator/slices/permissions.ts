import type { Position } from '../../location/interface';
import type { PermissionName, PermissionStatus } from '../../permissions/interface';

export const permissions: Record<PermissionName, PermissionStatus> = {
  calendar: 'notDetermined',
  contacts: 'notDetermined',
  location: 'notDetermined',
  notifications: 'notDetermined',
  camera: 'notDetermined',
  microphone: 'notDetermined',
};

/** What the user answers when first asked for a permission. "granted" for those that are not listed. */
export const permissionAnswers: Partial<Record<PermissionName, 'granted' | 'denied'>> = {};

/** Caferağa in Kadıköy, Istanbul. The sandbox's sample account `owner` has properties near there. */
export const position: Position = { latitude: 40.9875, longitude: 29.0365 };

/** While `areInView` is false, the device finds no position, and a request for one runs until its time is up. */
export const satellites = { areInView: true };
