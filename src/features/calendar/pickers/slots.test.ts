import { calendarItem } from '@testing/calendarItem';
import { setDeviceZone } from '@testing/deviceZone';
import { fileByDay } from '@/contexts/calendar/days';
import { files, Languages } from '@/locales';
import { type EventTimeRange, minuteOf } from '../dayMinutes';
import { choiceOn, hasConflict, withoutEvent } from './choices';
import { exactDuration, formatDateForDisplay } from './rangeTexts';
import { afterLongPress, carriedTo, slotOn, withEnd, withStart } from './slots';

/** "4 10:00" is ten o'clock on 4 March. */
const time = (text: string) => `2025-03-0${text.replace(' ', 'T')}:00`;
const range = (start: string, end: string): EventTimeRange => ({ start: time(start), end: time(end) });
const hour = range('4 10:00', '4 11:00');
const threeDays = range('4 14:00', '6 09:30');

test.each([
  [hour, '4 09:07', range('4 09:00', '4 11:00')],
  [hour, '4 11:53', range('4 10:00', '4 12:00')],
  [hour, '4 10:30', range('4 10:30', '4 11:00')],
  [hour, '4 10:45', range('4 10:00', '4 10:45')],
  [hour, '4 23:55', range('4 10:00', '4 23:59')],
  [hour, '5 08:08', range('5 08:15', '5 09:15')],
  [hour, '5 23:55', range('5 23:45', '5 23:59')],
  [threeDays, '4 16:00', range('4 14:00', '4 16:00')],
  [threeDays, '4 08:00', range('4 08:00', '4 09:30')],
  [threeDays, '4 12:00', range('4 12:00', '4 14:00')],
])('%j after a long press at %s', (before, pressed, after) => {
  expect(afterLongPress(before, time(pressed).slice(0, 10), minuteOf(time(pressed)))).toEqual(after);
});

test.each([
  [-120, -60, range('4 00:00', '4 00:01')],
  [-30, 30, range('4 00:00', '4 00:30')],
  [1380, 1440, range('4 23:00', '4 23:59')],
  [1500, 1560, range('4 23:58', '4 23:59')],
])('a slot dragged to the minutes %d to %d stays in its day', (start, end, expected) => {
  expect(slotOn('2025-03-04', { start, end })).toEqual(expected);
});

test('a range that is carried to another day never ends before it starts', () => {
  expect(carriedTo(hour, '2025-03-08')).toEqual(range('8 10:00', '8 11:00'));
  expect(carriedTo(threeDays, '2025-03-08')).toEqual(range('8 14:00', '8 15:00'));
});

test.each([
  [hour, '4 10:30', range('4 10:30', '4 11:00')],
  [hour, '4 11:00', range('4 11:00', '4 12:00')],
  [hour, '5 23:30', range('5 23:30', '6 00:30')],
  [threeDays, '6 09:30', range('6 09:30', '8 05:00')],
])('%j with its start set to %s', (before, start, after) => {
  expect(withStart(before, time(start))).toEqual(after);
});

test.each([
  [hour, '6 10:30', range('4 10:00', '6 10:30')],
  [hour, '4 10:00', range('4 09:00', '4 10:00')],
  [hour, '4 00:30', range('3 23:30', '4 00:30')],
])('%j with its end set to %s', (before, end, after) => {
  expect(withEnd(before, time(end))).toEqual(after);
});

test('a night on which the clocks change leaves the length on the clock face alone', () => {
  setDeviceZone('Europe/Madrid');
  const overnight = { start: '2025-03-22T22:00:00', end: '2025-03-23T10:00:00' };
  const week = { start: '2025-03-29T22:00:00', end: '2025-03-30T10:00:00' };
  expect(withStart(overnight, week.start)).toEqual(week);
  expect(withEnd(week, overnight.end)).toEqual(overnight);
});

describe('conflicts', () => {
  const busy = calendarItem(range('5 11:00', '5 12:00'));
  const days = fileByDay([busy]);

  test.each([
    [range('5 10:00', '5 11:00'), false],
    [range('5 10:00', '5 11:01'), true],
    [range('5 12:00', '7 12:00'), false],
    [threeDays, true],
  ])('%j: %s', (chosen, expected) => {
    expect(hasConflict(chosen, days)).toBe(expected);
  });

  test('an event is not in its own way', () => {
    expect(hasConflict(busy, withoutEvent(days, busy.id))).toBe(false);
  });
});

test('a range over several days has a block on each, with handles only at its two ends', () => {
  const look = { title: '', color: '', timezone: 'UTC', isEditing: true };
  expect([3, 4, 5, 6].map((day) => choiceOn(threeDays, `2025-03-0${day}`, look))).toMatchObject([
    undefined,
    { range: range('4 14:00', '4 23:59'), grips: ['move', 'top'] },
    { range: range('5 00:00', '5 23:59'), grips: [] },
    { range: range('6 00:00', '6 09:30'), grips: ['bottom'] },
  ]);
  expect(exactDuration(threeDays, files[Languages.En])).toBe('1d 19h 30m');
});

test.each([
  ['4 10:45', '45m'],
  ['4 11:00', '1h'],
  ['4 11:30', '1h 30m'],
])('from 10:00 to %s it is %s, and not rounded to hours', (end, text) => {
  expect(formatDateForDisplay(range('4 10:00', end), '2025-03-04', files[Languages.En], 'en').durationText).toBe(text);
});
