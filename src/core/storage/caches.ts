import { files } from '@/platform/files';
import { type CacheEntry, type CacheRequest, DayCache } from './dayCache';

const MB = 1024 * 1024;

/** The answers that `get` of `core/http` keeps. */
export const responseCache = new DayCache<unknown>('cache', { inMemory: 24 * MB, stored: MB / 2 });

/** The assistant's spoken answers, as Base64 audio. */
const soundCache = new DayCache<string>('sound_cache', { inMemory: 12 * MB, stored: MB / 2 });

/** The file of the answer that is being played, or was played last: only one sound plays at a time. */
export const SPOKEN_ANSWER_PATH = `${files.documentDirectory}/voice.mp3`;

export const removeAllCache = () => responseCache.clear();

export const getSoundCache = (request: CacheRequest) => soundCache.get(request);
export const setSoundCache = (entry: CacheEntry<string>) => soundCache.set(entry);
export const removeAllSoundCache = () => soundCache.clear();
