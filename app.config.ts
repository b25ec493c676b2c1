import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { readBuildSettings } from './config/buildSettings';
import { withOpenableLinks } from './config/openableLinks';
import { withOutsideSdks } from './config/outsideSdks';
import { permissionTexts } from './config/permissionTexts';
import { version } from './package.json';

const settings = readBuildSettings(process.env);
const usage = permissionTexts.en;

/** The site's links open the app, with and without "www". */
function siteHosts(): string[] {
  if (!settings.productionWebsiteUrl.startsWith('https:')) return [];
  const domain = new URL(settings.productionWebsiteUrl).hostname.replace(/^www\./, '');
  return [domain, `www.${domain}`];
}

const config: ExpoConfig = {
  name: 'Tavorin',
  slug: 'tavorin',
  version,
  scheme: 'tavorin',
  platforms: ['ios', 'android', 'web'],
  userInterfaceStyle: 'automatic',
  locales: Object.fromEntries(Object.entries(permissionTexts).map(([language, texts]) => [language, { ios: texts }])),
  ios: {
    bundleIdentifier: settings.packageId,
    supportsTablet: true,
    usesAppleSignIn: true,
    associatedDomains: siteHosts().map((host) => `applinks:${host}`),
    infoPlist: { ...usage, CFBundleAllowMixedLocalizations: true },
  },
  android: {
    package: settings.packageId,
    intentFilters: siteHosts().map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: [{ scheme: 'https', host }],
    })),
  },
  web: { output: 'single' },
  plugins: [
    ['expo-localization', { supportedLocales: Object.keys(permissionTexts) }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: usage.NSLocationWhenInUseUsageDescription,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
      },
    ],
    ['expo-camera', { cameraPermission: usage.NSCameraUsageDescription }],
    ['expo-image-picker', { photosPermission: usage.NSPhotoLibraryUsageDescription }],
    ['expo-contacts', { contactsPermission: usage.NSContactsUsageDescription }],
    ['expo-calendar', { calendarPermission: usage.NSCalendarsUsageDescription, remindersPermission: false }],
    ['expo-audio', { microphonePermission: usage.NSMicrophoneUsageDescription, enableBackgroundPlayback: false }],
    ['expo-speech-recognition', { speechRecognitionPermission: usage.NSSpeechRecognitionUsageDescription }],
    ['react-native-maps', { androidGoogleMapsApiKey: settings.gAndroid }],
    'expo-notifications',
    'expo-secure-store',
    'expo-apple-authentication',
    'expo-web-browser',
    '@react-native-community/datetimepicker',
    'react-native-quick-crypto',
    'expo-quick-actions',
  ],
  experiments: { reactCompiler: true },
  extra: { settings },
};

export default withOutsideSdks(withOpenableLinks(config), settings);
