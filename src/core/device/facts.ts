import { device } from '@/platform/device';
import { system } from '@/platform/system';

export const isTabletDevice = (): boolean => device.isTablet;

export const isIPadDevice = (): boolean => system.isIOS && device.isTablet;

export const getDeviceTypeString = () => (device.isTablet ? 'Tablet' : 'Handset');

/** The two-letter code of the device's language, in lower case. */
export const getDeviceLanguage = (): string => device.language;
