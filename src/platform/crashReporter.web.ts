import type { CrashReporter } from './interfaces/crashReporter';
import { simulator } from './simulator';

export const crashReporter: CrashReporter = {
  start: () => simulator.record('crashReporter.start'),
  setUser: (...user) => simulator.perform('crashReporter.setUser', ...user),
  notify: (error) => simulator.record('crashReporter.notify', error.message),
};
