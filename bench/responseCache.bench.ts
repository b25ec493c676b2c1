import { DayCache } from '@/core/storage/dayCache';
import { simulator } from '@/platform/simulator';
import { report } from './support/report';
import { fastest } from './support/timing';

const request = (index: number) => ({ url: `https://service.example/geo/map?id=${index}`, method: 'GET' });
const entry = (index: number) => ({ request: request(index), response: 'x'.repeat(2000), date: new Date() });

async function costsWith(entries: number) {
  simulator.reset();
  const cache = new DayCache<string>('cache', { inMemory: 24e6, stored: 5e5 });
  for (let index = 0; index < entries; index++) cache.set(entry(index));

  const timeEach = (work: (index: number) => unknown) =>
    fastest(() => {
      for (let round = 0; round < 10_000; round++) work(round % entries);
    });
  const costs = {
    lookUp: await timeEach((index) => cache.get(request(index))),
    store: await timeEach((index) => cache.set(entry(index))),
  };
  await cache.clear();
  return costs;
}

test('the response cache', async () => {
  const [few, many] = [await costsWith(10), await costsWith(1000)];
  report({
    name: 'Cache: a look-up among 1,000 entries against 10',
    value: many.lookUp / few.lookUp,
    unit: 'times',
    atMost: 1.5,
  });
  report({
    name: 'Cache: storing an answer among 1,000 entries against 10',
    value: many.store / few.store,
    unit: 'times',
    atMost: 1.5,
  });
});
