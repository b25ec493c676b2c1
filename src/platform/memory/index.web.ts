import { simulator } from '../simulator';
import type { Memory } from './interface';

export const memory: Memory = {
  onWarning: (listener) => simulator.on('memoryWarning', listener),
};
