import type { SocialLogin } from './interface';

export const socialLogin: SocialLogin = {
  start(appId) {
    if (!appId) return;
    const { Settings }: typeof import('react-native-fbsdk-next') = require('react-native-fbsdk-next');
    Settings.setAppID(appId);
    Settings.initializeSDK();
  },
};
