/*
 * Runs the storage helpers and `DayCache` against the platform's stores, with the simulator reset
 * before each test. The first tests follow the token between the plain and the secure store. The
 * cache tests fake the clock, because both expiry and the delayed write depend on it.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import { simulator } from '@/platform/simulator';
import { DayCache } from './dayCache';
import { dropTokenOfEarlierInstall, getStorageItem, removeStorageItem, setStorageItem } from './items';

beforeEach(() => simulator.reset());

test('a token in the plain store moves to the secure one, and a removal takes it', async () => {
  keyValueStore.setItem('token', 'pair');
  expect(await getStorageItem('token')).toBe('pair');
  expect([keyValueStore.getItem('token'), await secureStore.getItem('token')]).toEqual([null, 'pair']);
  await removeStorageItem('token');
  expect(await getStorageItem('token')).toBeNull();
});

test.each([
  [[], null],
  [['language'], 'pair'],
])("with %j in the plain store, a launch finds the keychain's token to be %j", async (keys, token) => {
  await secureStore.setItem('token', 'pair');
  for (const key of keys) keyValueStore.setItem(key, '1');

  // The plain store's keys are read synchronously inside this call, so the write on the next line
  // cannot make an empty store look used. The token's read waits for the removal to finish.
  dropTokenOfEarlierInstall();
  await setStorageItem('themeMenu', 'default');
  expect(await getStorageItem('token')).toBe(token);
});

test('storing nothing keeps the value; a failing read is an absent key and a failing write is thrown', async () => {
  await setStorageItem('language', '1');
  await setStorageItem('language', null);
  expect(await getStorageItem('language')).toBe('1');

  jest.spyOn(console, 'error').mockImplementation();
  simulator.fail('keyValueStore');
  expect(await getStorageItem('language')).toBeNull();
  await expect(setStorageItem('language', '2')).rejects.toThrow();
});

describe('a day cache', () => {
  const create = () => new DayCache<string>('list', { inMemory: 1000, stored: 500 });
  const request = (url: string) => ({ url, method: 'GET' });
  const entry = (url: string, size = 1) => ({ request: request(url), response: url.repeat(size), date: new Date() });
  const storedUrls = () => [...(keyValueStore.getItem('list') ?? '').matchAll(/"url":"(\w)"/g)].map(([, url]) => url);

  beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 2, 1, 10) }));
  afterEach(() => jest.useRealTimers());

  test('serves an entry until the same time of the next day, also after a restart', () => {
    create().set(entry('a'));
    jest.runAllTimers();
    const cache = create();
    jest.setSystemTime(new Date(2025, 2, 2, 9, 59, 59));
    expect(cache.get(request('a'))).toBe('a');
    // The expiry itself is already too late, as `get` compares with `<`. The expired entry is
    // dropped and an empty list is written.
    jest.setSystemTime(new Date(2025, 2, 2, 10));
    expect(cache.get(request('a'))).toBeUndefined();
    jest.runAllTimers();
    expect(storedUrls()).toEqual([]);
  });

  test('drops the least recently used when full, and stores later what fits', () => {
    const cache = create();
    // Each entry is 286 characters of JSON: three take 858 of the 1000, and a fourth would make
    // 1144.
    for (const url of 'abc') cache.set(entry(url, 200));
    // Reading "a" moves it behind "b" and "c", so "d" pushes out "b". The entry "e" exceeds the
    // whole limit and is refused without evicting others.
    cache.get(request('a'));
    cache.set(entry('d', 200));
    cache.set(entry('e', 2000));

    expect([...'abcde'].filter((url) => cache.get(request(url)))).toEqual(['a', 'c', 'd']);
    expect(storedUrls()).toEqual([]);
    jest.runAllTimers();
    // The look-ups above left "d" as the most recent. It takes 286 of the 500 characters, and the
    // remaining 214 are too few for another.
    expect(storedUrls()).toEqual(['d']);
  });

  test('once cleared, is not brought back by a pending write', async () => {
    const cache = create();
    cache.set(entry('a'));
    await cache.clear();
    jest.runAllTimers();
    expect([cache.get(request('a')), keyValueStore.getItem('list')]).toEqual([undefined, null]);
  });

  test.each(['{"cut', '7', '[null, {"request": 1}]'])('treats the stored list %s as empty', (list) => {
    keyValueStore.setItem('list', list);
    expect(create().get(request('a'))).toBeUndefined();
  });
});
