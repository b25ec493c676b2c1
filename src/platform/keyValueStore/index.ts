import { createMMKV } from 'react-native-mmkv';
import type { KeyValueStore } from './interface';

const store = createMMKV();

export const keyValueStore: KeyValueStore = {
  getItem: (key) => store.getString(key) ?? null,
  setItem: (key, value) => store.set(key, value),
  removeItem: (key) => void store.remove(key),
  getAllKeys: () => store.getAllKeys(),
};
