import type { Settings } from '../src/core/settings/schema';

/** For each SDK that fails natively without its keys, or would add its permissions for nothing, whether the build has them on Android and on iOS. */
export function linkedSdks(settings: Settings) {
  const on = (android: string, ios = android) => ({ android: Boolean(android), ios: Boolean(ios) });
  const analytics = on(settings.serviceFileAndroid, settings.serviceFileIos);
  return {
    '@bugsnag/react-native': on(settings.crashReporterKey),
    '@dengage-tech/react-native-dengage': on(settings.pushKeyAndroid, settings.pushKeyIos),
    '@fingerprintjs/fingerprintjs-pro-react-native': on(settings.pInterfaceF),
    '@react-native-firebase/app': analytics,
    '@react-native-firebase/analytics': analytics,
    'react-native-adjust': on(settings.attributionToken),
    'react-native-fbsdk-next': on(settings.socialAppId),
  };
}
