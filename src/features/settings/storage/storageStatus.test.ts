/*
 * Checks the storage levels. Some rows differ only in disk size, so there the used percentage
 * decides the level.
 */
import { calculateStorageStatus } from './storageStatus';

test.each([
  [0.9, 64, 'critical'],
  [1.5, 64, 'critical'],
  [1, 16, 'low'],
  [2.5, 32, 'low'],
  [2.5, 16, 'moderate'],
  [6, 64, 'moderate'],
  [6, 32, 'good'],
  [8, 1000, 'good'],
])('%d GiB free of %d is %s', (free, total, level) => {
  expect(calculateStorageStatus(free * 1024 ** 3, total * 1024 ** 3).level).toBe(level);
});
