import * as Application from 'expo-application';
import { DeviceType, deviceType, modelName } from 'expo-device';
import { getLocales } from 'expo-localization';
import { system } from '../system';
import type { Device } from './interface';

export const device: Device = {
  appVersion: Application.nativeApplicationVersion ?? '0',
  buildNumber: Application.nativeBuildVersion ?? '0',
  applicationId: Application.applicationId ?? '',
  model: modelName ?? 'unknown',
  isTablet: deviceType === DeviceType.TABLET,
  get language() {
    return getLocales()[0].languageCode?.toLowerCase() ?? 'en';
  },
  get region() {
    return getLocales()[0].regionCode?.toUpperCase();
  },
  async getUniqueId() {
    return (system.isAndroid ? Application.getAndroidId() : await Application.getIosIdForVendorAsync()) ?? 'unknown';
  },
};
