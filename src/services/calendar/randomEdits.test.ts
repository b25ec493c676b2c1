/*
 * Plays random moves on two simulated phones that share one calendar account, and compares the
 * result with a separate record of what should be there. `play` resets the device, runs the steps
 * and lets both phones sync until they should agree. `moves` holds the state: each move acts on
 * the app or the device and notes the expected effect in `events`. `outcome` then returns that
 * record beside the real device events, stored events and reminders.
 */
import {
  addDeviceCalendar,
  addDeviceEvents,
  changeDeviceEvents,
  deleteOnDevice,
  deviceCalendars,
  deviceEvent,
  deviceEvents,
  pendingReminderIds,
  resetCalendarDevice,
} from '@testing/calendarDevice';
import fc from 'fast-check';
import type { CalendarCategory, EventForm } from '@/core/records/calendarEvent';
import { files, Languages } from '@/locales';
import { keyValueStore } from '@/platform/keyValueStore';
import { simulator } from '@/platform/simulator';
import type { CalendarAPI } from './calendarAPI';
import { completeEventForm, toEventForm, toEventRecord, toOpenedRecord } from './eventForms';
import { extractUserNotes } from './notes/metadataBlock';
import { getStorageEvents } from './store/eventStore';
import { toInstant } from './timezones';

const CATEGORIES: CalendarCategory[] = ['BUYER', 'SELLER', 'OTHER'];
const STORE_KEYS = ['tavorinCalendarEvents', 'tavorinDeletedEvents'];

/** Starts the app of one phone. Each app has its own modules, since they remember which event ids have changed. */
function startApp(): CalendarAPI {
  let api: CalendarAPI | undefined;
  // Each app gets fresh modules, but the two mocks hand it the very store and simulator that this
  // test uses. Without them, `takeOtherPhone` would swap data that the app never reads.
  jest.isolateModules(() => {
    jest.doMock('@/platform/keyValueStore', () => ({ keyValueStore }));
    jest.doMock('@/platform/simulator', () => ({ simulator }));
    const { createCalendarAPI } = jest.requireActual<typeof import('./calendarAPI')>('./calendarAPI');
    api = createCalendarAPI(() => files[Languages.En]);
  });
  if (!api) throw new Error('The module did not load.');
  return api;
}

/** Shared by all calls of `play`, as starting an app is slow. The apps remember event ids, so each call has new ids. */
const [app, otherApp] = [startApp(), startApp()];
let playCount = 0;

/**
 * A new method in `moves` becomes a move by itself. `outcome` only reads, so it is left out.
 */
type Move = Exclude<keyof ReturnType<typeof moves>, 'outcome'>;

/** Takes the steps on two phones with one calendar account, in the app and in the system's calendar app. */
async function play(steps: readonly (readonly [kind: Move, choice: number])[]) {
  resetCalendarDevice();
  // The third call, for example, starts from 3000, apart from the ids of the calls before.
  simulator.write('calendars', { lastId: 1000 * ++playCount });
  const game = moves();
  await game.create(1);
  await game.addOnDevice(2);
  jest.advanceTimersByTime(60_000);
  // Each phone syncs once, and the second swap brings the first phone back.
  for (let phone = 0; phone < 2; phone++) {
    await game.comeBack();
    await game.takeOtherPhone();
  }
  for (const [kind, choice] of steps) {
    // Time passes before each step, from one to seven minutes: a choice of 9 gives three.
    jest.advanceTimersByTime(60_000 * (1 + (choice % 7)));
    await game[kind](choice);
  }
  // The phones alternate, so each syncs twice, and the even number of swaps ends on the phone that
  // was in use.
  for (let i = 0; i < 4; i++) {
    await game.takeOtherPhone();
    await game.comeBack();
  }
  return game.outcome();
}

function moves() {
  let api = app;
  /** Maps each event's title to the start and the notes that the event was last given. */
  const events = new Map<string, { start: string; notes: string }>();
  let openForm: EventForm | undefined;
  // The other phone starts with an empty store and no open form. The calendars are not listed,
  // because both phones share them.
  let otherPhone = {
    store: ['[]', '[]'],
    pending: simulator.read('localNotifications').pending,
    openForm,
    api: otherApp,
  };
  // Titles, new starts and new notes all draw on this one counter.
  let count = 0;

  // One unit is two hours: 3 gives 06:00 UTC on 1 April 2025, and 3.5 gives 07:00.
  const startAt = (hour: number) => new Date(Date.UTC(2025, 3, 1, hour * 2)).toISOString();
  // For an empty list the index is NaN, so the result is `undefined`. The moves that pick an event
  // rely on this to do nothing.
  const pick = <Item>(items: readonly Item[], choice: number) => items[choice % items.length];
  const shown = () => api.getEventsFromStorage('2025-03-01T00:00Z', '2026-03-01T00:00Z');
  const rename = (id: string) => `${id}+`;

  const comeBack = () => api.performSync();
  return {
    comeBack,
    async create(choice: number) {
      const title = `E${++count}`;
      const start = startAt(choice);
      // The form holds clock time and `events` holds the instant: 02:00 UTC goes in as 05:00.
      const form = { title, startDate: toClockText(start), calendarCategory: pick(CATEGORIES, choice) };
      await api.createEvent(toEventRecord(completeEventForm(form, '2025-04-01')));
      events.set(title, { start, notes: '' });
    },
    async openForm(choice: number) {
      const event = pick(await shown(), choice);
      openForm = event && toEventForm(event);
    },
    async save(choice: number) {
      // Without an open form the move does nothing.
      if (!openForm?.id) return;
      const opened = openForm;
      // `count` keeps growing, so that no two edits set the same start or the same notes.
      const start = startAt(++count);
      // All three changes are built, whichever is chosen, so the order counts. From a `count` of
      // 4, the start is `startAt(5)`, 10:00 UTC, the note is 'n6', and the end is `startAt(6.5)`,
      // 13:00 UTC.
      const change = [
        { notes: `n${++count}` },
        { startDate: toClockText(start), endDate: toClockText(startAt(count + 0.5)) },
        { calendarCategory: pick(CATEGORIES, choice) },
      ][choice % 3];
      // Saving the form of a deleted event creates the event again. A phone without a copy of the deleted event
      // cannot tell that the two are the same. So this test counts it as a new event, and gives it a new title.
      const title = events.has(opened.title) ? opened.title : `E${++count}`;
      const form = { ...opened, ...change, title };
      expect(await api.updateEvent(form.id ?? '', toEventRecord(form), toOpenedRecord(opened))).toMatchObject({
        success: true,
      });
      openForm = undefined;
      const held = events.get(form.title) ?? { start: toInstant(opened.startDate).toISOString(), notes: opened.notes };
      // The form may be older than an edit made elsewhere. Only the field changed in this save is
      // expected to come from the form; the others must keep their latest values.
      events.set(form.title, {
        start: choice % 3 === 1 ? start : held.start,
        notes: choice % 3 === 0 ? form.notes : held.notes,
      });
    },
    async delete(choice: number) {
      const event = pick(await shown(), choice);
      if (!event) return;
      expect(await api.deleteEvent(event.id)).toMatchObject({ success: true });
      events.delete(event.title);
      // Only the form on this phone closes. The other phone may still save its form of the deleted
      // event.
      openForm = undefined;
    },
    async takeOtherPhone() {
      const { store } = simulator.shelves;
      // Must be taken before the lines below overwrite the store and the reminders.
      const left = {
        store: STORE_KEYS.map((key) => store.get(key) ?? '[]'),
        pending: simulator.read('localNotifications').pending,
        openForm,
        api,
      };
      STORE_KEYS.forEach((key, index) => {
        store.set(key, otherPhone.store[index] ?? '[]');
      });
      simulator.write('localNotifications', { pending: otherPhone.pending });
      ({ openForm, api } = otherPhone);
      otherPhone = left;
    },
    async addOnDevice(choice: number) {
      const calendar = pick(
        deviceCalendars().filter(({ title }) => title.includes('Tavorin')),
        choice,
      );
      if (!calendar) return;
      const title = `E${++count}`;
      // The alarm at the start gives the event a reminder, which `outcome` counts.
      addDeviceEvents(
        deviceEvent(`${playCount}.${title}`, calendar.id, { title, startDate: startAt(choice), alarms: [0] }),
      );
      events.set(title, { start: startAt(choice), notes: '' });
    },
    async deleteOnDevice(choice: number) {
      const event = pick(deviceEvents(), choice);
      if (!event) return;
      // This calls the imported helper, not the method around it.
      deleteOnDevice(event.id);
      events.delete(event.title);
    },
    async editOnDevice(choice: number) {
      const edited = pick(deviceEvents(), choice);
      const held = edited && events.get(edited.title);
      if (!held) return;
      const [start, notes] = [startAt(++count), `n${count}`];
      changeDeviceEvents((all) =>
        all.map((event) => {
          if (event.id !== edited.id) return event;
          if (choice % 2) return { ...event, startDate: start, endDate: startAt(count + 0.5) };
          // Replaces the user's text only. The rest, from the empty lines before the block, stays
          // as it was.
          return { ...event, notes: notes + event.notes.slice(extractUserNotes(event.notes).length) };
        }),
      );
      events.set(edited.title, choice % 2 ? { ...held, start } : { ...held, notes });
    },
    async moveOnDevice(choice: number) {
      const moved = pick(deviceEvents(), choice);
      if (!deviceCalendars().some(({ id }) => id === 'official')) {
        addDeviceCalendar('official', 'Tavorin | Administrative Proceedings');
      }
      // The event changes both calendar and id, but keeps its start and notes, so `events` stays
      // as it is.
      changeDeviceEvents((all) =>
        all.map((event) =>
          event.id === moved?.id ? { ...event, id: rename(event.id), calendarId: 'official' } : event,
        ),
      );
    },
    async syncAccountAnew() {
      changeDeviceEvents((all) => all.map((event) => ({ ...event, id: rename(event.id) })));
    },
    // The calendars vanish for a while and then return, which must not count as deleting their
    // events. An odd choice syncs in between, and one that 3 does not divide creates an event
    // meanwhile: 1 does both, 6 neither.
    async loseCalendars(choice: number) {
      await comeBack();
      const account = simulator.read('calendars');
      simulator.write('calendars', { list: [], events: [] });
      if (choice % 2) await comeBack();
      // `this` is the object with the moves, because `play` calls them as `game[kind](choice)`.
      if (choice % 3) await this.create(choice);
      const { list, events: added } = simulator.read('calendars');
      // Calendars and events added in the meantime stay beside the returned ones.
      simulator.write('calendars', { list: [...account.list, ...list], events: [...account.events, ...added] });
      await comeBack();
    },
    outcome() {
      const byTitle = (a: string[], b: string[]) => String(a[0]).localeCompare(String(b[0]));
      // Sorted by title, as the order of events does not matter. Stored starts are clock times, so
      // they are turned into instants first. Reminders are counted by event: several for one event
      // count once.
      return {
        expected: [...events].map(([title, { start, notes }]) => [title, start, notes]).sort(byTitle),
        device: deviceEvents()
          .map(({ title, startDate, notes }) => [title, startDate, extractUserNotes(notes)])
          .sort(byTitle),
        store: getStorageEvents()
          .map(({ title, startDate, timezone, notes }) => [title, toInstant(startDate, timezone).toISOString(), notes])
          .sort(byTitle),
        reminded: new Set(pendingReminderIds().map((id) => id.split('_alarm_')[0])).size,
      };
    },
  };
}

/** On the clocks of Istanbul. */
const toClockText = (instant: string) => new Date(Date.parse(instant) + 3 * 3_600_000).toISOString().slice(0, 19);

test('no sequence of edits on two phones loses, doubles or undoes an event', async () => {
  // `openForm` and `save` are listed twice to be drawn more often, since a save needs a form
  // opened earlier.
  const inApp = fc.constantFrom<Move[]>(
    'create',
    'openForm',
    'openForm',
    'save',
    'save',
    'delete',
    'takeOtherPhone',
    'comeBack',
  );
  const onDevice = fc.constantFrom<Move[]>(
    'addOnDevice',
    'deleteOnDevice',
    'editOnDevice',
    'moveOnDevice',
    'syncAccountAnew',
    'loseCalendars',
  );
  const kind = fc.oneof({ weight: 3, arbitrary: inApp }, { weight: 1, arbitrary: onDevice });
  await fc.assert(
    fc.asyncProperty(fc.array(fc.tuple(kind, fc.nat(60)), { maxLength: 20, size: 'max' }), async (steps) => {
      const { expected, device, store, reminded } = await play(steps);
      // One record serves for both device and store, so an event that is lost, doubled or reverted
      // in either one fails.
      expect({ device, store, reminded }).toEqual({ device: expected, store: expected, reminded: expected.length });
    }),
    { numRuns: 200 },
  );
}, 60_000);
