import { simulator } from '../simulator';
import { shelves } from '../simulator/shelves';
import type { SecureStore } from './interface';

export const secureStore: SecureStore = {
  async getItem(key) {
    simulator.check('secureStore.getItem');
    return shelves.secure.get(key);
  },
  async setItem(key, value) {
    simulator.check('secureStore.setItem');
    shelves.secure.set(key, value);
  },
  async removeItem(key) {
    simulator.check('secureStore.removeItem');
    shelves.secure.remove(key);
  },
};
