import { addDeviceCalendar, deviceEvent } from '@testing/calendarDevice';
import dayjs from 'dayjs';
import { files, Languages } from '@/locales';
import { calendars } from '@/platform/calendars';
import { simulator } from '@/platform/simulator';
import { CALENDAR_CATEGORIES, createCalendarAPI } from '@/services/calendar';
import { report } from './support/report';
import { fastest } from './support/timing';

const STORE_KEY = 'tavorinCalendarEvents';
const CALENDARS = 30;
const NOTES = 'Bring the keys';
const launch = () => createCalendarAPI(() => files[Languages.En]);

/** Spread over three years and all with one title, which is the worst case for the search for duplicates. */
function fillDevice(length: number) {
  simulator.reset();
  simulator.write('permissions', { calendar: 'granted' });
  for (let i = 0; i < CALENDARS; i++) addDeviceCalendar(`c${i}`, `Tavorin | ${CALENDAR_CATEGORIES[i % 5]}`);
  const events = Array.from({ length }, (_, i) => {
    const startDate = dayjs()
      .add((i / length - 0.5) * 3 * 365 * 24, 'hour')
      .toISOString();
    return deviceEvent(`e${i}`, `c${i % CALENDARS}`, { title: 'Meeting', notes: NOTES, startDate });
  });
  simulator.write('calendars', { events });
}

/** The simulator stores its whole list for each write. This one changes the event in place. */
function makeDeviceWritesCheap() {
  const events = new Map(simulator.read('calendars').events.map((event) => [event.id, event]));
  calendars.updateNotes = async (id, change) => {
    const event = events.get(id);
    if (event) event.notes = change(event.notes);
    return true;
  };
}

async function timeSyncs(length: number) {
  fillDevice(length);
  makeDeviceWritesCheap();
  const api = launch();
  async function sync(eventsCreated: number) {
    expect(await api.performSync()).toMatchObject({ data: { eventsCreated, eventsUpdated: eventsCreated } });
  }

  const first = await fastest(() => {
    simulator.shelves.store.remove(STORE_KEY);
    for (const event of simulator.read('calendars').events) event.notes = NOTES;
    return sync(length);
  });
  return { first, later: await fastest(() => sync(0)) };
}

test('5,000 events in 30 device calendars', async () => {
  await timeSyncs(5000);
  const small = await timeSyncs(500);
  const large = await timeSyncs(5000);
  for (const kind of ['first', 'later'] as const) {
    report({ name: `Calendar: a ${kind} sync of 5,000 events`, value: large[kind], unit: 'ms' });
    const value = large[kind] / small[kind];
    report({ name: `Calendar: a ${kind} sync, 5,000 events against 500`, value, unit: '×', atMost: 15 });
  }

  const parse = jest.spyOn(JSON, 'parse');
  const inMonths = (months: number) => dayjs().add(months, 'month').toISOString();
  const read = await fastest(async () => {
    expect((await launch().getEventsForDateRange(inMonths(-3), inMonths(3))).length).toBeGreaterThan(800);
  });
  const parses = parse.mock.calls.filter(([text]) => text.length > 100_000).length;
  report({ name: 'Calendar: reading six months of 5,000 events', value: read, unit: 'ms' });
  report({ name: 'Calendar: parses of the store while reading ranges', value: parses, unit: 'times', atMost: 0 });
});
