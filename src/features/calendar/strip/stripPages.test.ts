import { setDeviceZone } from '@testing/deviceZone';
import { daysOfWeek, firstWeekOf, monthNumberOf, weekNumberOf } from './stripPages';

beforeAll(() => setDeviceZone('America/Santiago'));

// On 7 September 2025 that zone's clocks skip midnight.
test.each([
  ['2025-09-07', 0, '2025-09-07', '2025-08-31'],
  ['2025-09-07', 1, '2025-09-01', '2025-09-01'],
  ['2027-01-01', 1, '2026-12-28', '2026-12-28'],
])('%s, with weeks from weekday %d: its week begins on %s and its month on %s', (day, firstDay, week, month) => {
  expect(daysOfWeek(weekNumberOf(day, firstDay), firstDay)[0]).toBe(week);
  expect(daysOfWeek(firstWeekOf(monthNumberOf(day), firstDay), firstDay)[0]).toBe(month);
});
