export { getSoundCache, removeAllCache, removeAllSoundCache, responseCache, setSoundCache } from './caches';
export { getStorageItem, getStorageJson, LAST_USER_KEY, removeStorageItem, setStorageItem, TOKEN_KEY } from './items';
