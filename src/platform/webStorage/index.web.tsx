import { simulator } from '../simulator';
import type { WebStorage } from './interface';

export const webStorage: WebStorage = {
  clear: (address) => simulator.record('webStorage.clear', address),
};
