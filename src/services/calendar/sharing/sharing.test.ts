import { resetCalendarDevice } from '@testing/calendarDevice';
import { setDeviceZone } from '@testing/deviceZone';
import ICAL from 'ical.js';
import type { CalendarEventItem } from '@/core/records/calendarEvent';
import { files, Languages } from '@/locales';
import { simulator } from '@/platform/simulator';
import { generateCalDAVEvent } from './iCalendar';
import { handleEventShare } from './invitation';

jest.mock('@/core/settings', () => ({
  settings: { ...jest.requireActual('@/core/settings').settings, productionWebsiteUrl: 'https://example.com' },
}));

const t = files[Languages.En];
const profile = { name: 'Deniz', surName: 'Aydın', officeName: 'Moda Emlak' };
const user = { information: { id: { value: 'u1' }, email: 'deniz@example.com', role: 10, profile } };

const viewing: CalendarEventItem = {
  id: '7',
  title: 'Viewing',
  summary: 'Will pay more',
  color: '',
  start: '2025-07-01T11:00:00',
  end: '2025-07-01T12:30:00',
  originalStart: '2025-07-01T10:00:00',
  originalEnd: '2025-07-01T11:30:00',
  timezone: 'Europe/Madrid',
  alarms: [],
  location: 'Calle Mayor, 1',
  url: '',
  calendarId: '',
  category: 'BUYER',
  hasMetadata: true,
};

beforeEach(resetCalendarDevice);

test("an invitation gives the times of the event's own zone, then both people", async () => {
  await handleEventShare(viewing, t, { name: 'Ana', phone: '+34 612 34 56 06' }, user);
  const message = `📅 Event Invitation

Viewing
📅 01 Jul 2025 • 10:00 - 11:30
🌍 Time Zone: Madrid
📍 Calle Mayor, 1

Contact Information:
📞 +34 612 34 56 06

Contact Information:
👤 Deniz Aydın
🏢 Moda Emlak
✉️ deniz@example.com

Event details are above - you can add to your calendar.`;
  expect(simulator.callsTo('share.open')).toMatchObject([[{ message, subject: 'Event Invitation: Viewing' }]]);
});

test("an invitation holds a time that the device's own clocks skip", async () => {
  setDeviceZone('Europe/Madrid');
  const times = { originalStart: '2025-03-30T02:30:00', originalEnd: '2025-03-30T03:15:00' };
  await handleEventShare({ ...viewing, ...times, timezone: 'Europe/Istanbul' }, t, {}, null);
  const message = expect.stringContaining('30 Mar 2025 • 02:30 - 03:15');
  expect(simulator.callsTo('share.open')).toMatchObject([[{ message }]]);
});

describe('iCalendar, read by an independent parser', () => {
  function parse(changes: Partial<CalendarEventItem>, sender: typeof user | null = user) {
    // Through UTF-8, as on its way to another app.
    const text = Buffer.from(generateCalDAVEvent({ ...viewing, ...changes }, t, sender)).toString();
    const [component] = new ICAL.Component(ICAL.parse(text)).getAllSubcomponents('vevent');
    return new ICAL.Event(component);
  }

  test.each([
    ['Europe/Madrid', '2025-07-01T10:00:00', '2025-07-01T11:00:00', '2025-07-01T08:00Z', '2025-07-01T09:00Z'],
    ['Europe/Madrid', '2025-03-30T01:00:00', '2025-03-30T04:00:00', '2025-03-30T00:00Z', '2025-03-30T02:00Z'],
    ['America/St_Johns', '2024-12-01T10:00:00', '2024-12-01T11:00:00', '2024-12-01T13:30Z', '2024-12-01T14:30Z'],
    ['UTC', '2025-07-01T10:00:00', '2025-07-01T11:00:00', '2025-07-01T10:00Z', '2025-07-01T11:00Z'],
    [undefined, '2025-07-01T10:00:00.000Z', '2025-07-01T11:00:00.000Z', '2025-07-01T10:00Z', '2025-07-01T11:00Z'],
  ])('in %s, %s to %s keeps its instants', (timezone, originalStart, originalEnd, start, end) => {
    const { startDate, endDate } = parse({ timezone, originalStart, originalEnd });
    expect([startDate.toJSDate(), endDate.toJSDate()]).toEqual([new Date(start), new Date(end)]);
  });

  test('a long title with separators and emoji comes back whole, and adds no property', () => {
    const title = `a; b, c\\d\nEND:VEVENT ${'🏠'.repeat(80)}`;
    const event = parse({ title });
    expect([event.summary, event.location]).toEqual([title, 'Calle Mayor, 1']);
    const alarms = event.component.getAllSubcomponents('valarm');
    expect(alarms.map((alarm) => String(alarm.getFirstPropertyValue('trigger')))).toEqual(['-PT10M', 'PT0S']);
  });

  test("the sender's details stand in place of the notes", () => {
    expect(parse({}).description).toBe(
      '\nContact Information:\nName: Deniz Aydın\nAgency: Moda Emlak\nE-mail: deniz@example.com',
    );
    expect(parse({}, null).description).toBe('Will pay more');
  });
});
