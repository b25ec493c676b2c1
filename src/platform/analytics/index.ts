import type { Analytics } from './interface';

type Library = typeof import('@react-native-firebase/analytics');

let isLinked = false;

/**
 * The library is loaded at the first event, and only if the build contains its native module: otherwise it would throw
 * while loading, which ends the app.
 */
const sdk = (): Library | undefined => (isLinked ? require('@react-native-firebase/analytics') : undefined);

export const analytics: Analytics = {
  start(serviceFile) {
    isLinked = Boolean(serviceFile);
  },
  async logEvent(name) {
    const library = sdk();
    library?.logEvent(library.getAnalytics(), name);
  },
  async logScreenView(screenName) {
    const library = sdk();
    library?.logEvent(library.getAnalytics(), 'screen_view', { screen_name: screenName, screen_class: screenName });
  },
};
