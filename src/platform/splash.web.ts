import type { Splash } from './interfaces/splash';
import { simulator } from './simulator';

export const splash: Splash = {
  hold: () => simulator.record('splash.hold'),
  hide: () => simulator.record('splash.hide'),
};
