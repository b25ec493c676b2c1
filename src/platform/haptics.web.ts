import type { Haptics } from './interfaces/haptics';
import { simulator } from './simulator';

export const haptics: Haptics = {
  trigger: (kind) => simulator.record('haptics.trigger', kind),
};
