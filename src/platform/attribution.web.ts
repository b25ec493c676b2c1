import type { Attribution } from './interfaces/attribution';
import { simulator } from './simulator';

export const attribution: Attribution = {
  start: () => simulator.record('attribution.start'),
  trackEvent: (eventToken) => simulator.perform('attribution.trackEvent', eventToken),
  stop: () => simulator.record('attribution.stop'),
};
