import { simulator } from '../simulator';
import { shelves } from '../simulator/shelves';
import type { KeyValueStore } from './interface';

export const keyValueStore: KeyValueStore = {
  getItem(key) {
    simulator.check('keyValueStore.getItem');
    return shelves.store.get(key);
  },
  setItem(key, value) {
    simulator.check('keyValueStore.setItem');
    shelves.store.set(key, value);
  },
  removeItem(key) {
    simulator.check('keyValueStore.removeItem');
    shelves.store.remove(key);
  },
  getAllKeys() {
    simulator.check('keyValueStore.getAllKeys');
    return shelves.store.keys();
  },
};
