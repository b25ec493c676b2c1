import { FIRST_PROPERTY_ID } from '@sandbox/data/properties';
import { sandbox } from '@testing/sandbox';
import { CACHE_DURATION, cleanupCache, freshThumbnail, imageCache, loadThumbnail } from './thumbnailCache';

const load = (size: string, { signal } = new AbortController()) =>
  loadThumbnail({ Id: FIRST_PROPERTY_ID, Latitude: 41, Longitude: 29, size }, signal);
const requestCount = () => sandbox().requestsTo('/streetview').length;

beforeEach(() => imageCache.clear());

test('two cards of one valuation send one request', async () => {
  expect(await Promise.all([load('1x90'), load('1x90')])).toEqual([expect.stringContaining('apartment'), undefined]);
  expect(await load('1x90')).toContain('apartment');
  expect(requestCount()).toBe(1);
});

test('a failure is remembered', async () => {
  sandbox().fail('/streetview', 500, { times: 1 });
  expect([await load('2x90'), await load('2x90')]).toEqual([undefined, undefined]);
  expect(requestCount()).toBe(1);
});

test('a cancelled request leaves no entry, and frees its key at once', async () => {
  const first = new AbortController();
  const cancelled = load('3x90', first);
  first.abort();
  const second = load('3x90');

  expect(await cancelled).toBeUndefined();
  expect(imageCache.size).toBe(0);
  expect(await second).toContain('apartment');
});

test('the cleanup drops the expired entries, then the oldest beyond 200', () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(CACHE_DURATION + 1);
  imageCache.set('expired', { url: 'a', timestamp: 0 }).set('just stale', { url: 'b', timestamp: 1 });
  cleanupCache();
  expect([...imageCache.keys()]).toEqual(['just stale']);
  expect(freshThumbnail('just stale')).toBeUndefined();

  for (let timestamp = 349; timestamp >= 100; timestamp--) imageCache.set(`${timestamp}`, { url: 'c', timestamp });
  cleanupCache();
  expect([imageCache.size, imageCache.has('149'), imageCache.has('150')]).toEqual([200, false, true]);
  now.mockRestore();
});
