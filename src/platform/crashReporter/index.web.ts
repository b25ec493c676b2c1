import { simulator } from '../simulator';
import type { CrashReporter } from './interface';

export const crashReporter: CrashReporter = {
  start: () => simulator.record('crashReporter.start'),
  setUser: (...user) => simulator.perform('crashReporter.setUser', ...user),
  notify: (error) => simulator.record('crashReporter.notify', error.message),
};
