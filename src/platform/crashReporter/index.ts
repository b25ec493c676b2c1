import type { CrashReporter } from './interface';

type Library = typeof import('@bugsnag/react-native');

let sdk: Library['default'] | undefined;

export const crashReporter: CrashReporter = {
  start(apiKey) {
    if (!apiKey || sdk) return;
    const library: Library = require('@bugsnag/react-native');
    sdk = library.default;
    // The native side reads the key itself. The query strings of addresses are removed from the breadcrumbs, as they
    // can contain keys and tokens.
    sdk.start({
      onBreadcrumb({ type, metadata }) {
        if (type !== 'request') return;
        for (const [name, value] of Object.entries(metadata)) {
          if (typeof value === 'string') metadata[name] = value.replace(/\?.*/, '');
        }
      },
    });
  },
  setUser: (id, email, name) => sdk?.setUser(id, email, name),
  notify: (error, componentStack) =>
    sdk?.notify(error, (event) => {
      event.severity = 'error';
      if (componentStack) event.addMetadata('react', { componentStack });
    }),
};
