import { FromWho } from '@/core/reference';
import { latestByOwners, nearbyListings } from './api';

test("the owners' listings are the four updated last", () => {
  const rows = [3, 9, 1, 7, 5, 8].map((day) => ({
    TavorinId: day,
    UpdateDate: `2026-03-0${day}T10:00:00`,
    FromWhoInt: day === 9 ? FromWho.Agent : FromWho.Owner,
  }));
  expect(latestByOwners(rows).map(({ TavorinId }) => TavorinId)).toEqual([8, 7, 5, 3]);
});

test.each([
  ['2026-10-31', '2026-07-01'],
  ['2026-02-14', '2025-10-14'],
])("on %s the owners' listings start on %s", (today, start) => {
  expect(nearbyListings(new Date(`${today}T12:00:00`)).homeStartDate).toBe(start);
});
