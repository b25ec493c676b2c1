import dayjs from 'dayjs';
import { calendarLimits } from './dateRange';

test.each([
  [undefined, { minDate: '2021-05-20', maxDate: '2025-05-20', pastMonths: 120, futureMonths: 0 }],
  [
    { startDate: '2024-01-10', endDate: '2024-03-01' },
    { minDate: '2024-01-10', maxDate: '2024-03-01', pastMonths: 16, futureMonths: 0 },
  ],
  [
    { startDate: '2025-06-01', endDate: '2025-08-20' },
    { minDate: '2025-06-01', maxDate: '2025-08-20', pastMonths: 0, futureMonths: 3 },
  ],
])('the calendar for %j always reaches the current month', (allowed, limits) => {
  expect(calendarLimits(allowed, dayjs('2025-05-20T15:30'))).toEqual(limits);
});
