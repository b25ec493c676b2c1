import type { Memory } from './interfaces/memory';
import { simulator } from './simulator';

export const memory: Memory = {
  onWarning: (listener) => simulator.on('memoryWarning', listener),
};
