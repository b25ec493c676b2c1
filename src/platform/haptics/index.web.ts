import { simulator } from '../simulator';
import type { Haptics } from './interface';

export const haptics: Haptics = {
  trigger: (kind) => simulator.record('haptics.trigger', kind),
};
