import type { Attribution } from './interface';

type Library = typeof import('react-native-adjust');

let sdk: Library | undefined;

export const attribution: Attribution = {
  start(appToken) {
    if (!appToken) return;
    const library: Library = require('react-native-adjust');
    library.Adjust.initSdk(new library.AdjustConfig(appToken, library.AdjustConfig.EnvironmentProduction));
    sdk = library;
  },
  trackEvent: (eventToken) => sdk?.Adjust.trackEvent(new sdk.AdjustEvent(eventToken)),
  stop: () => sdk?.Adjust.componentWillUnmount(),
};
