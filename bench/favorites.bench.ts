import { indexed } from '@/contexts/favorites/membership';
import { report } from './support/report';
import { fastest } from './support/timing';

function lookUpCost(listCount: number) {
  const Result = Array.from({ length: listCount }, (_, id) => {
    const comparables = Array.from({ length: 50 }, (_, index) => String(id * 100 + index));
    return { id, name: `List ${id}`, isDefault: false, itemIds: [], itemCount: 50, comparables };
  });
  const { isInFavorites } = indexed({ Count: listCount, Result });

  return fastest(() => {
    for (let round = 0; round < 100_000; round++) isInFavorites(round % 1000);
  });
}

test('the heart of a listing', async () => {
  const value = (await lookUpCost(100)) / (await lookUpCost(10));
  report({ name: 'Favourites: a look-up among 100 lists of 50 against 10', value, unit: 'times', atMost: 2 });
});
