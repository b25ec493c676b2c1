import { fetchThumbnail, type ThumbnailSubject } from './api';

export const CACHE_DURATION = 30 * 60_000;
const MAX_CACHE_SIZE = 200;

/** The probability, from 0 to 1, that a fetch first cleans up the cache. */
const CLEANUP_CHANCE = 0.1;

interface Thumbnail {
  /** Undefined if there is no picture or the request failed. This is remembered too, so that no card asks again. */
  url: string | undefined;
  timestamp: number;
}

/** The thumbnails of all cards, kept only in memory. */
export const imageCache = new Map<string, Thumbnail>();
const requestingImages = new Map<string, AbortSignal>();

export const thumbnailKey = ({ Latitude, Longitude, Id, size }: ThumbnailSubject) =>
  `${Latitude}_${Longitude}_${Id}_${size}`;

export function freshThumbnail(key: string): Thumbnail | undefined {
  const entry = imageCache.get(key);
  return entry && Date.now() - entry.timestamp < CACHE_DURATION ? entry : undefined;
}

export function cleanupCache(): void {
  const now = Date.now();
  const newestFirst = [...imageCache].sort(([, a], [, b]) => b.timestamp - a.timestamp);
  for (const [index, [key, { timestamp }]] of newestFirst.entries()) {
    if (index >= MAX_CACHE_SIZE || now - timestamp > CACHE_DURATION) imageCache.delete(key);
  }
}

/** Returns the picture's address. Undefined if another card is asking for it already, or once `signal` has aborted. */
export async function loadThumbnail(subject: ThumbnailSubject, signal: AbortSignal): Promise<string | undefined> {
  if (Math.random() < CLEANUP_CHANCE) cleanupCache();

  const key = thumbnailKey(subject);
  const known = freshThumbnail(key);
  if (known || requestingImages.get(key)?.aborted === false) return known?.url;

  const timestamp = Date.now();
  requestingImages.set(key, signal);
  const url = await fetchThumbnail(subject, signal).catch(() => undefined);
  // After a cancellation, another card may already be asking for the same picture. Its entry must stay.
  if (requestingImages.get(key) === signal) requestingImages.delete(key);
  if (signal.aborted) return undefined;

  imageCache.set(key, { url, timestamp });
  return url;
}
