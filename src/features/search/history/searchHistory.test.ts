/*
 * Tests the search history on a simulated key-value store: its limit, repeats, simultaneous
 * changes, unusable stored text and failed writes. Most tests use one letter for one search, so
 * "fedcb" reads as a list from the newest to the oldest.
 */
import { getStorageItem, setStorageItem } from '@/core/storage';
import { simulator } from '@/platform/simulator';
import { cityHistory, cityItemOf } from '../city/cityHistory';
import { createSearchHistory, type NamedItem, type SearchHistoryEntry } from './searchHistory';

const namesOf = (entries: SearchHistoryEntry<NamedItem>[]) => entries.map(({ item }) => item.name).join('');

async function historyOf(names: string, keepsPlace = false) {
  const history = createSearchHistory<NamedItem>({
    key: 'addressSearchLogs',
    typeOf: () => 'address',
    identityOf: ({ name }) => name,
    keepsPlace,
  });
  // Starts all searches without waiting in between. They still take effect in the order of the
  // letters, because `logSearch` joins the queue as soon as it is called.
  await Promise.all([...names].map((name) => history.logSearch({ name })));
  return history;
}

beforeEach(() => {
  simulator.reset();
  let now = 0;
  // The time serves as the id of an entry. With the real clock, two searches in one millisecond
  // would share an id, and deleting one would delete both.
  jest.spyOn(Date, 'now').mockImplementation(() => ++now);
});

test.each([
  ['a sixth search drops the oldest', 'abcdef', false, 'fedcb'],
  ['a repeat moves to the front', 'abca', false, 'acb'],
  ['a repeat keeps its place where that is the rule', 'abca', true, 'cba'],
])('%s', async (_, searched, keepsPlace, kept) => {
  const history = await historyOf(searched, keepsPlace);
  expect(namesOf(await history.getPreviousSearch())).toBe(kept);
});

test('a place is another search than one of its name or, in another country, of its number', async () => {
  const madrid = [
    { label: 'España', value: 2 },
    { label: 'Madrid', value: 28 },
  ];
  const town = [...madrid, { label: 'Madrid', value: 79 }];
  const giresun = [
    { label: 'Türkiye', value: 1 },
    { label: 'Giresun', value: 28 },
  ];
  // The second `madrid` repeats the first and keeps its place at the end. The town differs from it
  // by a third value, and Giresun by its country, although its own number is 28 as well.
  for (const path of [madrid, town, giresun, madrid]) {
    const item = cityItemOf(path);
    if (item) await cityHistory.logSearch(item);
  }
  const kept = await cityHistory.getPreviousSearch();
  expect(kept.map(({ type, item }) => `${type} ${item.name}`)).toEqual([
    'city Giresun',
    'county Madrid',
    'city Madrid',
  ]);
});

test('deletions made at once all take effect', async () => {
  const history = await historyOf('abc');
  // Each deletion must read what the one before has written. If all three read the same list, the
  // last write would bring two entries back.
  await Promise.all((await history.getPreviousSearch()).map(({ id }) => history.deleteLog(id)));
  expect(await getStorageItem('addressSearchLogs')).toBe('[]');
});

// The first text is no array, the second does not parse, and the third is an array whose entries
// have no named item. Each time the new search must end up alone in the list.
test.each(['{"a":1}', '[1,', '[null,{"id":1}]'])('the stored text %s counts as no history', async (stored) => {
  await setStorageItem('addressSearchLogs', stored);
  expect(namesOf(await (await historyOf('a')).getPreviousSearch())).toBe('a');
});

test('a failed write leaves the list as it was, and the next one works', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const history = await historyOf('a');

  // The failed write must resolve to the old entries instead of rejecting, or the changes queued
  // after it would fail too.
  simulator.fail('keyValueStore.setItem');
  expect(namesOf(await history.logSearch({ name: 'b' }))).toBe('a');
  simulator.recover('keyValueStore.setItem');
  expect(namesOf(await history.logSearch({ name: 'c' }))).toBe('ca');
});
