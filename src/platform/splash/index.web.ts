import { simulator } from '../simulator';
import type { Splash } from './interface';

export const splash: Splash = {
  hold: () => simulator.record('splash.hold'),
  hide: () => simulator.record('splash.hide'),
};
