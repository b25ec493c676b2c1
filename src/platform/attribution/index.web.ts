import { simulator } from '../simulator';
import type { Attribution } from './interface';

export const attribution: Attribution = {
  start: () => simulator.record('attribution.start'),
  trackEvent: (eventToken) => simulator.perform('attribution.trackEvent', eventToken),
  stop: () => simulator.record('attribution.stop'),
};
