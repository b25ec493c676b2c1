export { getSoundCache, removeAllCache, removeAllSoundCache, responseCache, setSoundCache } from './caches';
export { getStorageItem, getStorageJson, removeStorageItem, setStorageItem, TOKEN_KEY } from './items';
