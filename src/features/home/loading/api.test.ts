import { FromWho } from '@/core/reference';
import { latestByOwners } from './api';

test("the owners' listings are the four updated last", () => {
  const rows = [3, 9, 1, 7, 5, 8].map((day) => ({
    TavorinId: day,
    UpdateDate: `2026-03-0${day}T10:00:00`,
    FromWhoInt: day === 9 ? FromWho.Agent : FromWho.Owner,
  }));
  expect(latestByOwners(rows).map(({ TavorinId }) => TavorinId)).toEqual([8, 7, 5, 3]);
});
