import type { Analytics } from './interfaces/analytics';

type Library = typeof import('@react-native-firebase/analytics');

function load(): Library | null {
  try {
    const { getApps }: typeof import('@react-native-firebase/app') = require('@react-native-firebase/app');
    return getApps().length > 0 ? require('@react-native-firebase/analytics') : null;
  } catch {
    // A build without the service files leaves the native module out.
    return null;
  }
}

let library: Library | null | undefined;

function sdk() {
  if (library === undefined) library = load();
  return library;
}

export const analytics: Analytics = {
  async logEvent(name) {
    const loaded = sdk();
    loaded?.logEvent(loaded.getAnalytics(), name);
  },
  async logScreenView(screenName) {
    const loaded = sdk();
    loaded?.logEvent(loaded.getAnalytics(), 'screen_view', { screen_name: screenName, screen_class: screenName });
  },
};
