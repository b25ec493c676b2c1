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

/** What the user answers when first asked; "granted" unless it says otherwise here. */
export const permissionAnswers: Partial<Record<PermissionName, 'granted' | 'denied'>> = {};

/** Caferağa in Kadıköy, Istanbul, where the sample owner lives. */
export const position: Position = { latitude: 40.9875, longitude: 29.0365 };

/** Without satellites in view no position comes until there are some, or the time is up. */
export const satellites = { areInView: true };
