import { appSettings, simulatedSdkSettings } from '@sandbox/appSettings';

/** The app reads its settings as it loads, before any sandbox has a port. So it is given these instead. */
export const standInOrigins = {
  service: 'http://service.sandbox.test',
  site: 'http://site.sandbox.test',
  outside: 'http://outside.sandbox.test',
};

globalThis.tavorinSettings = { ...appSettings(standInOrigins), ...simulatedSdkSettings };
