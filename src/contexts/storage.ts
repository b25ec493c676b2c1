import { keyValueStore } from '@/platform/keyValueStore';

export const getStorageItem = async (key: string) => keyValueStore.getItem(key);
export const setStorageItem = async (key: string, value: string) => keyValueStore.setItem(key, value);
