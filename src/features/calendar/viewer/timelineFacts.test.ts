/*
 * Checks the facts of the event card against one event that spans two days and two time zones. The
 * device's zone is fixed before the tests, because the expected clock times depend on it.
 */
import { calendarItem } from '@testing/calendarItem';
import { setDeviceZone } from '@testing/deviceZone';
import { files, Languages } from '@/locales';
import { deviceZoneOnly } from '@/services/calendar/timezones';
import { alarmFacts, dateFact, hasEnded, statusOf, zoneFacts } from './timelineFacts';

const t = files[Languages.En];
const wording = { t, code: 'en' } as const;

/** The first day of a two-day event in Madrid. In summer, the clocks there are an hour behind the device's. */
const event = calendarItem({
  start: '2025-07-01T22:00:00',
  end: '2025-07-01T23:59:59',
  originalStart: '2025-07-01T21:00:00',
  originalEnd: '2025-07-02T10:00:00',
  timezone: 'Europe/Madrid',
  alarms: [0, -5, { date: '2025-07-01T18:00:00Z' }, {}, 10],
});

beforeAll(() => setDeviceZone('Europe/Istanbul'));

// The event begins at 21:00 in Madrid, which is 22:00 on the device, and ends at 11:00 device time
// on the next day. At 10:30 on that day it is therefore still going on, although the `end` of its
// first day has passed.
test.each([
  ['01T21:30', 'Upcoming', '30 minutes', false],
  ['01T22:00', '', undefined, false],
  ['02T10:30', 'Ongoing', '30 minutes left', false],
  ['02T13:00', 'Past Event', '2 hours ago', true],
])('the status at %s follows the instants of the whole event', (clock, badge, time, isOver) => {
  const now = new Date(`2025-07-${clock}:00+03:00`);
  const status = statusOf(event, now, wording);
  expect([status.badge.text, status.time?.text, hasEnded(event, now)]).toEqual([badge, time, isOver]);
});

test('the card names both days, both zones with the offsets of that date, and the alarms in order', () => {
  const days = { text: 'Tuesday, Jul 1, 2025 - Wednesday, Jul 2, 2025', detail: '22:00 - 11:00' };
  expect(dateFact(event, wording)).toMatchObject(days);
  expect(zoneFacts(event, deviceZoneOnly(t), t)).toMatchObject([
    { text: expect.stringMatching(/^Istanbul.*\(UTC\+03:00\) \(Device timezone\)$/), detail: '22:00 - 11:00' },
    { text: 'Madrid (UTC+02:00) (Event timezone)', detail: '21:00 - 10:00' },
  ]);
  // The start is 19:00 UTC, so the alarm at 18:00 UTC comes 60 minutes before it. The alarm of -5
  // and the empty one give no text.
  expect(alarmFacts(event, wording).map(({ text }) => text)).toEqual([
    'an hour before',
    '10 minutes before',
    'At time of event',
  ]);
});
