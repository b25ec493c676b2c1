import { simulator } from '../simulator';
import type { Analytics } from './interface';

export const analytics: Analytics = {
  start: (serviceFile) => simulator.perform('analytics.start', serviceFile),
  logEvent: async (name) => simulator.perform('analytics.logEvent', name),
  logScreenView: async (screenName) => simulator.perform('analytics.logScreenView', screenName),
};
