import { device } from '@/platform/device';

export const isTabletDevice = (): boolean => device.isTablet;

/** The two-letter code, in lower case. */
export const getDeviceLanguage = (): string => device.language;
