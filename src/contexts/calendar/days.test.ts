/*
 * Checks the pure date functions behind the calendar screens: filing events by day, marking days
 * and choosing the range to load. The times carry no offset, so they are read in the device's
 * zone, which is fixed before each test.
 */
import { setDeviceZone } from '@testing/deviceZone';
import type { CalendarEventItem } from '@/core/records/calendarEvent';
import { fileByDay, markDays, rangeAround } from './days';

const event = (start: string, end: string): CalendarEventItem => ({
  id: start,
  title: '',
  summary: '',
  color: 'green',
  start,
  end,
  originalStart: start,
  alarms: [],
  location: '',
  url: '',
  calendarId: '',
  category: 'BUYER',
  hasMetadata: true,
});

// In Madrid, clocks go forward on 30 March 2025, which gives the first test its short day.
beforeEach(() => setDeviceZone('Europe/Madrid'));

test('an event is filed on every day that it touches, also over a day of 23 hours', () => {
  const originalStart = '2025-03-29T23:00:00';
  // From 29 to 31 March is two later days, hence three pieces. Each piece gets its own start and
  // end, while `originalStart` stays that of the whole event.
  expect(fileByDay([event(originalStart, '2025-03-31T01:00:00')])).toMatchObject({
    '2025-03-29': [{ start: originalStart, end: '2025-03-29T23:59:59', isFirstDay: true, isLastDay: false }],
    '2025-03-30': [{ start: '2025-03-30T00:00:00', end: '2025-03-30T23:59:59', isFirstDay: false, isLastDay: false }],
    '2025-03-31': [{ start: '2025-03-31T00:00:00', end: '2025-03-31T01:00:00', isLastDay: true, originalStart }],
  });
});

test('up to three events give dots, more give a count, and the current day always has an entry', () => {
  const on = (day: string, length: number) => Array.from({ length }, () => event(`${day}T10:00`, `${day}T11:00`));
  const eventsByDate = fileByDay([...on('2025-03-01', 3), ...on('2025-03-02', 4)]);
  expect(markDays(eventsByDate, '2025-03-03')).toEqual({
    '2025-03-01': { dots: [0, 1, 2].map((i) => ({ key: `event-${i}-2025-03-01`, color: 'green' })) },
    '2025-03-02': { eventCount: 4 },
    '2025-03-03': { selected: true },
  });
});

// In simple mode, 1 March less a week is 22 February, and the end is that of April.
test.each([
  ['simple', '2025-02-22T00:00', '2025-04-30T23:59:59.999'],
  ['agenda', '2024-12-15T00:00', '2025-06-15T23:59:59.999'],
] as const)('around 15 March the mode %s loads %s to %s', (mode, from, to) => {
  expect(rangeAround('2025-03-15', mode)).toEqual([new Date(from), new Date(to)]);
});
