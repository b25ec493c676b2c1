import type { PerformanceMonitor } from './interface';

export const performanceMonitor: PerformanceMonitor = {
  start(apiKey) {
    if (!apiKey) return;
    const library: typeof import('@bugsnag/react-native-performance') = require('@bugsnag/react-native-performance');
    library.default.start({
      apiKey,
      // The query is removed, as it can contain the key of an outside service.
      networkRequestCallback: (request) => ({ ...request, url: request.url?.replace(/\?.*/, '') ?? null }),
    });
  },
};
