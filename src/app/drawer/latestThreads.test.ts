import { latestThreads } from './latestThreads';

test.each([
  [['3 c', '10 j', '2 b'], 844, ['2 b', '3 c', '10 j']],
  [['g', 'f', 'e', 'd', 'c', 'b', 'a'], 800, ['g', 'f', 'e', 'd', 'c']],
  [['a'], 799, []],
])('%j in a window %d high lists %j', (titles, height, shown) => {
  const threads = titles.map((title) => ({ thread_id: title, title, update_date: '', message_count: 1 }));
  expect(latestThreads(threads, height).map(({ title }) => title)).toEqual(shown);
});
