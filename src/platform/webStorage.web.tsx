import type { WebStorage } from './interfaces/webStorage';
import { simulator } from './simulator';

export const webStorage: WebStorage = {
  clear: (address) => simulator.record('webStorage.clear', address),
};
