export {
  getSoundCache,
  removeAllCache,
  removeAllSoundCache,
  responseCache,
  SPOKEN_ANSWER_PATH,
  setSoundCache,
} from './caches';
export {
  dropTokenOfEarlierInstall,
  getStorageItem,
  getStorageJson,
  LAST_USER_KEY,
  readToken,
  removeStorageItem,
  setStorageItem,
  TOKEN_KEY,
} from './items';
