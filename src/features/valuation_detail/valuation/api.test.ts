import { sandbox } from '@testing/sandbox';
import { fetchHistory } from './api';

test.each([
  [
    ['2025-03-01T00:00:00', '2024-01-01T00:00:00Z', '2024-06-01T00:00:00'],
    [1, 2, 0],
  ],
  [
    ['2025-03-01T00:00:00', null, '2024-06-01T00:00:00'],
    [0, 1, 2],
  ],
])('past results dated %j are read in the order %j', async (dates, order) => {
  sandbox().answer('/api/valuation', { History: dates.map((date, Value) => ({ Date: date, Value })) });
  const history = await fetchHistory(7, new AbortController().signal);
  expect(history?.map(({ Value }) => Value)).toEqual(order);
});
