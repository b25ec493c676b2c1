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
import { setDeviceZone } from '@testing/deviceZone';
import { files, Languages } from '@/locales';
import { calendars } from '@/platform/calendars';
import { simulator } from '@/platform/simulator';
import { type CalendarAPI, createCalendarAPI } from './calendarAPI';
import { toEventForm, toEventRecord } from './eventForms';
import { getRecentEvents } from './eventQueries';
import { cancelAllNotificationTriggers } from './reminders';
import { scheduleUpcomingReminders } from './store/eventReminders';
import { getStorageEvents } from './store/eventStore';
import type { EventRecord } from './store/records';
import { createEventTimezone } from './timezones';

const BUYERS = 'Tavorin | Buyer Negotiations';
const STORE_KEY = 'tavorinCalendarEvents';

const meeting: EventRecord = {
  title: 'Meeting',
  notes: 'Call first',
  startDate: '2025-03-22T10:00:00',
  endDate: '2025-03-22T11:00:00',
  location: '',
  url: '',
  alarms: [10, 0],
  calendarCategory: 'BUYER',
  timezone: 'Europe/Istanbul',
  timezoneInfo: createEventTimezone('Europe/Istanbul'),
};

let api: CalendarAPI;
const launch = (language: Languages = Languages.En) => {
  api = createCalendarAPI(() => files[language]);
};

async function create(changes: Partial<EventRecord> = {}) {
  const answer = await api.createEvent({ ...meeting, ...changes });
  if (!answer.success) throw new Error(answer.error);
  return answer.data.eventId;
}

const storedIds = () => getStorageEvents().map(({ eventId }) => eventId);
const appTitles = () => deviceCalendars().flatMap(({ title }) => (title.includes('Tavorin') ? [title] : []));
const march = (calendarId?: string) => api.getEventsForDateRange('2025-03-01T00:00Z', '2025-04-01T00:00Z', calendarId);
const passMinutes = (minutes: number) => jest.advanceTimersByTime(minutes * 60_000);

beforeEach(() => {
  resetCalendarDevice();
  launch();
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

describe('writes', () => {
  test("the first buyer meeting makes the app's own calendar, a device event, a copy and reminders", async () => {
    addDeviceCalendar('colleague', 'Tavorin | Buyer', { isWritable: false });
    const id = await create({ contactId: '17' });

    const calendar = deviceCalendars().at(-1);
    expect(calendar).toMatchObject({ title: BUYERS, color: '#4CAF50' });
    const [copy] = getStorageEvents();
    const now = '2025-03-20T07:07:00.000Z';
    expect(copy).toMatchObject({ ...meeting, eventId: id, createdAt: now, updatedAt: now, lastSyncedAt: now });

    const block =
      `{"createdAt":"${now}","updatedAt":"${now}","calendarCategory":"BUYER","tavorinManaged":true,` +
      `"syncHash":"${copy?.calendarSyncHash}","contactId":"17","timezone":"Europe/Istanbul",` +
      '"timezoneInfo":{"originalTimezone":"Europe/Istanbul","utcOffset":180,"isDST":false}}';
    const notes = `Call first\n\n\n\n\n<metadata>\n----DO NOT REMOVE THIS TEXT----\n${block}</metadata>`;
    expect(deviceEvents()).toMatchObject([
      { id, calendarId: calendar?.id, notes, startDate: '2025-03-22T07:00:00.000Z', alarms: [10, 0] },
    ]);
    expect(pendingReminderIds()).toEqual([`event_${id}_alarm_10`, `event_${id}_alarm_0`]);
  });

  test('a category never gets a second calendar: not for two saves, a new language or an unreadable list', async () => {
    await Promise.all([create(), create({ title: 'Second' })]);
    launch(Languages.Tr);
    await create({ title: 'Third' });
    simulator.fail('calendars.list');
    expect(await api.createEvent(meeting)).toMatchObject({ success: false });

    expect(appTitles()).toEqual([BUYERS]);
    expect(storedIds()).toHaveLength(3);
  });

  test('an edit keeps the id, unlinks a contact that it leaves out, and cancels a removed reminder', async () => {
    const id = await create({ contactId: '17', contactRecordId: 'A1' });
    expect(await api.updateEvent(id, { ...meeting, alarms: [0] })).toMatchObject({ data: { eventId: id } });

    expect(simulator.shelves.store.get(STORE_KEY)).not.toContain('contact');
    expect(deviceEvents()[0]?.notes).not.toContain('contact');
    expect(pendingReminderIds()).toEqual([`event_${id}_alarm_0`]);
  });

  test('a change of category moves the event, and a failure leaves it where it was', async () => {
    const id = await create({ alarms: [0] });
    const move = () => api.updateEvent(id, { ...meeting, alarms: [0], calendarCategory: 'SELLER' });

    simulator.fail('calendars.moveEvent');
    expect(await move()).toMatchObject({ success: false });
    expect([storedIds(), deviceEvents(), pendingReminderIds()]).toMatchObject([
      [id],
      [{ id }],
      [`event_${id}_alarm_0`],
    ]);

    simulator.recover('calendars.moveEvent');
    await move();
    const [newId] = storedIds();
    expect(deviceEvents()).toMatchObject([{ id: newId, calendarId: (await api.getTavorinCalendars()).SELLER }]);
    expect(pendingReminderIds()).toEqual([`event_${newId}_alarm_0`]);
  });

  test.each([
    ['deleting', (id: string) => api.deleteEvent(id)],
    ['saving', (id: string) => api.updateEvent(id, meeting)],
    ['moving', (id: string) => api.updateEvent(id, { ...meeting, calendarCategory: 'SELLER' })],
  ])("%s an event leaves alone the person's own that has its id after a reset", async (_, change) => {
    const id = await create();
    const own = deviceEvent(id, 'personal');
    simulator.write('calendars', { list: deviceCalendars().filter(({ title }) => title !== BUYERS), events: [own] });
    await change(id);
    expect(simulator.read('calendars').events).toContainEqual(own);
  });

  test("a save keeps a device event's whole days, its link and the text behind its block", async () => {
    addDeviceCalendar('en', BUYERS);
    const day = { startDate: '2025-03-21T21:00:00.000Z', endDate: '2025-03-22T20:59:59.000Z', isAllDay: true };
    addDeviceEvents(deviceEvent('fair', 'en', { ...day, url: 'https://a.test/?q=a%26b' }));
    await api.performSync();
    changeDeviceEvents((all) => all.map((event) => ({ ...event, notes: `${event.notes}\nGate 4` })));
    const wholeDay = { ...meeting, startDate: '2025-03-22T00:00:00', endDate: '2025-03-22T23:59:00' };
    const kept = { ...day, title: 'Meeting', notes: expect.stringMatching(/^Call first\n.*<\/metadata>\nGate 4$/s) };

    await api.updateEvent('fair', { ...wholeDay, url: getStorageEvents()[0]?.url ?? '' });
    expect(deviceEvents()).toMatchObject([{ ...kept, url: 'https://a.test/?q=a%26b' }]);
    await api.updateEvent('fair', { ...wholeDay, url: getStorageEvents()[0]?.url ?? '', calendarCategory: 'OTHER' });
    expect(deviceEvents()).toMatchObject([{ ...kept, url: 'https://a.test/?q=a%26b' }]);
    await api.updateEvent(storedIds()[0] ?? '', meeting);
    expect(deviceEvents()[0]?.isAllDay).toBeFalsy();
  });

  test.each([
    ['BUYER', ''],
    ['OTHER', ''],
    ['BUYER', ' after an update of the app'],
  ] as const)('whole days survive a save as %s in another zone%s', async (calendarCategory, update) => {
    addDeviceCalendar('en', BUYERS);
    const inIstanbul = { startDate: '2025-03-21T21:00:00.000Z', endDate: '2025-03-22T20:59:59.000Z' };
    addDeviceEvents(deviceEvent('fair', 'en', { ...inIstanbul, isAllDay: true }));
    await api.performSync();
    if (update) {
      const [copy] = getStorageEvents();
      simulator.shelves.store.set(STORE_KEY, JSON.stringify([{ ...copy, ...inIstanbul }]));
      await api.performSync();
    }
    // On the device, a whole-day event keeps its date in a new zone, so its instants change. The copy does not change.
    setDeviceZone('Europe/Lisbon');
    const inLisbon = { startDate: '2025-03-22T00:00:00.000Z', endDate: '2025-03-22T23:59:59.000Z' };
    changeDeviceEvents((all) => all.map((event) => ({ ...event, ...inLisbon })));

    for (const event of await march()) {
      await api.updateEvent('fair', toEventRecord({ ...toEventForm(event), title: 'Expo', calendarCategory }));
    }
    expect(deviceEvents()).toMatchObject([{ title: 'Expo', ...inLisbon, isAllDay: true }]);
  });

  test("a save undoes nothing that was changed in the system's calendar app", async () => {
    const id = await create();
    const times = { startDate: '2025-03-22T13:00:00.000Z', endDate: '2025-03-22T14:00:00.000Z' };
    const moved = { ...times, title: 'Signing', alarms: [1440, 120], url: 'https://b.test/?q=a%26b' };
    changeDeviceEvents((all) => all.map((event) => ({ ...event, ...moved })));
    const answer = await api.updateEvent(id, { ...meeting, notes: 'Bring the keys' }, meeting);
    expect(answer).toMatchObject({ data: { start: new Date(moved.startDate), isMerged: true } });
    expect(deviceEvents()).toMatchObject([{ ...moved, notes: expect.stringMatching(/^Bring the keys/) }]);
    expect(getStorageEvents()).toMatchObject([{ title: 'Signing', startDate: '2025-03-22T16:00:00' }]);

    const unchanged = { ...meeting, ...getStorageEvents()[0] };
    expect(await api.updateEvent(id, unchanged, unchanged)).toMatchObject({ data: { isMerged: false } });

    changeDeviceEvents((all) => all.map((event) => ({ ...event, notes: `Ring twice. ${event.notes}` })));
    await api.updateEvent(id, { ...unchanged, title: 'Closing', calendarCategory: 'SELLER' }, unchanged);
    expect(deviceEvents()).toMatchObject([
      { ...moved, title: 'Closing', notes: expect.stringMatching(/^Ring twice. Bring the keys/) },
    ]);

    const shown = { ...unchanged, ...getStorageEvents()[0] };
    const again = { ...shown, alarms: [...shown.alarms] };
    expect(await api.updateEvent(id, again, shown)).toMatchObject({ data: { isMerged: false } });
    expect(deviceEvents()).toMatchObject([{ alarms: meeting.alarms, url: moved.url }]);
  });

  test("an event that was made a whole day there gets its own alarms back with a time, and a whole record's always", async () => {
    const id = await create();
    const day = { startDate: '2025-03-21T21:00:00.000Z', endDate: '2025-03-22T20:59:59.000Z', isAllDay: true };
    const makeWholeDay = () => changeDeviceEvents((all) => all.map((event) => ({ ...event, ...day, alarms: [-540] })));
    makeWholeDay();
    await api.performSync();
    const opened = { ...meeting, ...getStorageEvents()[0] };

    await api.updateEvent(id, { ...opened, title: 'Fair' }, opened);
    expect(deviceEvents()).toMatchObject([{ title: 'Fair', isAllDay: true, alarms: [-540] }]);
    await api.updateEvent(id, { ...opened, startDate: meeting.startDate, endDate: meeting.endDate }, opened);
    expect(deviceEvents()).toMatchObject([{ alarms: meeting.alarms }]);

    changeDeviceEvents((all) => all.map((event) => ({ ...event, alarms: [1440] })));
    await api.updateEvent(id, meeting);
    expect(deviceEvents()).toMatchObject([{ alarms: meeting.alarms }]);
  });

  test('a deletion that the device refuses is reported, and the next sync brings the event back', async () => {
    const id = await create();
    simulator.fail('calendars.removeEvent');
    expect(await api.deleteEvent(id)).toEqual({ success: false, error: 'Failed to delete event' });
    expect([storedIds(), pendingReminderIds()]).toEqual([[], []]);

    await api.performSync();
    expect(storedIds()).toEqual([id]);
  });

  test.each([
    ['is not JSON', () => simulator.shelves.store.set(STORE_KEY, '[{"eventId":')],
    ['is not a list', () => simulator.shelves.store.set(STORE_KEY, '{}')],
    ['cannot be read', () => simulator.fail('keyValueStore.getItem')],
  ])('a store that %s fails every change and is left alone, as is the device', async (_, damage) => {
    const id = await create();
    damage();
    const before = [simulator.shelves.store.get(STORE_KEY), deviceEvents()];

    const changes = [api.createEvent(meeting), api.updateEvent(id, meeting), api.deleteEvent(id), api.performSync()];
    expect((await Promise.all(changes)).map(({ success }) => success)).toEqual([false, false, false, false]);
    expect([simulator.shelves.store.get(STORE_KEY), deviceEvents()]).toEqual(before);
    expect(await march()).toMatchObject([{ id, userNotes: 'Call first' }]);
  });

  test('without the permission nothing is written or read', async () => {
    await create();
    simulator.write('permissions', { calendar: 'denied' });
    expect(await api.createEvent(meeting)).toEqual({ success: false, error: 'Calendar permission denied' });
    expect([await march(), await api.getTavorinCalendars()]).toEqual([[], {}]);
  });
});

describe('the sync', () => {
  test("takes over what was added to any of the app's calendars, and nothing from others", async () => {
    addDeviceCalendar('en', BUYERS);
    addDeviceCalendar('tr', 'Tavorin | Alıcı Görüşmeleri');
    addDeviceCalendar('orange', 'Tavorin', { color: '#FF9800' });
    addDeviceEvents(
      deviceEvent('a', 'en', { notes: 'Room [12]', alarms: [{ date: '2025-03-21T08:50:00.000Z' }] }),
      deviceEvent('b', 'tr'),
      deviceEvent('c', 'orange'),
      deviceEvent('private', 'shared'),
    );
    await api.performSync();

    expect(await march()).toMatchObject([
      { id: 'a', category: 'BUYER', start: '2025-03-21T12:00:00', alarms: [10], contactId: undefined },
      { id: 'b', category: 'BUYER', calendarId: 'tr' },
      { id: 'c', category: 'OTHER' },
    ]);
    expect(pendingReminderIds()).toEqual(['event_a_alarm_10']);
    expect(deviceEvents().map(({ calendarId, notes }) => [calendarId, notes.endsWith('</metadata>')])).toEqual([
      ['en', true],
      ['tr', true],
      ['orange', true],
    ]);

    passMinutes(10);
    const unchanged = { eventsCreated: 0, eventsUpdated: 0, eventsRecovered: 0, nativeDeletionsRespected: 0 };
    expect(await api.performSync()).toMatchObject({ data: unchanged });
  });

  test('passes over a repeat of a title within five minutes', async () => {
    addDeviceCalendar('en', BUYERS);
    const at = (time: string) => deviceEvent(time, 'en', { title: 'Visit', startDate: `2025-03-21T${time}:00.000Z` });
    addDeviceEvents(at('09:03'), at('09:07'), at('09:08'));
    await api.performSync();
    expect(storedIds()).toEqual(['09:03', '09:08']);
  });

  test('shows whole-day and repeating events, writes to no occurrence, and reminds of near occurrences only', async () => {
    addDeviceCalendar('en', BUYERS);
    const weekly = { isOccurrence: true, alarms: [0] };
    addDeviceEvents(
      deviceEvent('fair', 'en', { isAllDay: true, alarms: [-540] }),
      deviceEvent('near', 'en', weekly),
      deviceEvent('far', 'en', { ...weekly, startDate: '2025-06-20T09:00:00.000Z' }),
    );
    await api.performSync();

    expect(storedIds()).toEqual(['fair', 'near', 'far']);
    expect(simulator.callsTo('calendars.updateNotes')).toEqual([['fair']]);
    expect(pendingReminderIds()).toEqual(['event_near_alarm_0']);
  });

  test('a repeating event is neither moved nor deleted, nor written back when its series is gone', async () => {
    addDeviceCalendar('en', BUYERS);
    addDeviceEvents(deviceEvent('weekly', 'en', { isOccurrence: true }));
    await api.performSync();

    const move = await api.updateEvent('weekly', { ...meeting, calendarCategory: 'SELLER' });
    expect([move, await api.deleteEvent('weekly')]).toMatchObject([{ success: false }, { success: false }]);
    expect(storedIds()).toEqual(['weekly']);

    deleteOnDevice('weekly');
    await api.performSync();
    expect([storedIds(), simulator.callsTo('calendars.createEvent')]).toEqual([[], []]);
  });

  test('drops an event deleted on the device over five minutes after its last write, with its reminders', async () => {
    const id = await create();
    passMinutes(6);
    deleteOnDevice(id);

    expect(await api.performSync()).toMatchObject({ data: { nativeDeletionsRespected: 1 } });
    expect([storedIds(), deviceEvents(), pendingReminderIds()]).toEqual([[], [], []]);
    expect(simulator.shelves.store.get('tavorinDeletedEvents')).toBe(JSON.stringify([id]));
  });

  test('an event made while the clock was ahead is not restored once that is set back', async () => {
    const now = Date.now();
    passMinutes(60);
    const id = await create();
    jest.setSystemTime(now);
    deleteOnDevice(id);
    await api.performSync(true);
    expect([storedIds(), deviceEvents()]).toEqual([[], []]);
  });

  test('keeps an event without a title through a relaunch', async () => {
    addDeviceCalendar('en', BUYERS);
    addDeviceEvents(deviceEvent('untitled', 'en', { title: '' }));
    await api.performSync();
    simulator.shelves.store.set(STORE_KEY, `${simulator.shelves.store.get(STORE_KEY)} `);
    expect(await api.performSync()).toMatchObject({ data: { eventsCreated: 0 } });
    expect(storedIds()).toEqual(['untitled']);
  });

  test('a device that does not answer holds up no later change, and its late answer saves nothing', async () => {
    const { getEvents } = calendars;
    let answer = () => {};
    jest.spyOn(calendars, 'getEvents').mockImplementationOnce(async (...args) => {
      await new Promise<void>((resolve) => {
        answer = resolve;
      });
      return getEvents(...args);
    });
    const [sync, id] = [api.performSync(), create()];
    await jest.advanceTimersByTimeAsync(60_000);
    expect(await sync).toMatchObject({ success: false });

    const stored = [await id];
    answer();
    await jest.advanceTimersByTimeAsync(1);
    expect(storedIds()).toEqual(stored);
  });

  test('drops a young one too, when the user has just been elsewhere', async () => {
    const [id, kept] = [await create(), await create({ alarms: [] })];
    deleteOnDevice(id);
    expect(await api.performSync()).toMatchObject({ data: { nativeDeletionsRespected: 1 } });
    expect([storedIds(), pendingReminderIds()]).toEqual([[kept], []]);
  });

  test('writes a younger one to the device again, after a failure too, and moves its reminders', async () => {
    const id = await create({ alarms: [0] });
    passMinutes(3);
    deleteOnDevice(id);

    simulator.fail('calendars.createEvent');
    expect(await api.performSync(true)).toEqual({ success: false, error: 'Failed to recover event: Meeting' });
    simulator.recover('calendars.createEvent');
    expect(await api.performSync(true)).toMatchObject({ data: { eventsRecovered: 1 } });

    const newId = deviceEvents()[0]?.id;
    expect(newId).not.toBe(id);
    expect([storedIds(), pendingReminderIds()]).toEqual([[newId], [`event_${newId}_alarm_0`]]);
  });

  const changeCalendars = (fields: object) =>
    simulator.write('calendars', { list: deviceCalendars().map((calendar) => ({ ...calendar, ...fields })) });
  const far = { startDate: '2028-01-10T10:00:00', endDate: '2028-01-10T11:00:00' };
  const overTheEdge = { startDate: '2027-03-01T10:00:00', endDate: '2027-04-01T11:00:00' };

  test.each([
    ['the fetch fails', {}, () => simulator.fail('calendars.getEvents')],
    ['the calendars cannot be listed', {}, () => simulator.fail('calendars.list')],
    ["no calendar is the app's any more", {}, () => changeCalendars({ title: 'Work' })],
    ['its calendar is hidden', {}, () => changeCalendars({ isHidden: true })],
    ['another calendar is now preferred', {}, () => addDeviceCalendar('tr', 'Tavorin | Alıcı Görüşmeleri')],
    ['it lies beyond the fetched years', far, () => {}],
    ['it reaches over their edge on Android', overTheEdge, () => simulator.write('device', { os: 'android' })],
  ])('neither doubles nor drops an event when %s', async (_, times, happen) => {
    const id = await create(times);
    happen();
    await api.performSync();
    passMinutes(6);
    await api.performSync();
    expect([storedIds(), deviceEvents().length, pendingReminderIds().length]).toEqual([[id], 1, 2]);
  });

  test('keeps what went with all of its calendars, also after the next save has made a new one', async () => {
    const lost = await create();
    passMinutes(6);
    simulator.write('calendars', { list: [], events: [] });
    await api.performSync();
    const added = await create({ title: 'Added' });
    const { BUYER = '' } = await api.getTavorinCalendars();
    // Once the phone's calendar data is erased, Android may give a new event the id of a lost one.
    addDeviceEvents(deviceEvent(lost, BUYER));
    await api.performSync();
    await api.performSync();
    expect(getStorageEvents().map(({ title }) => title)).toEqual(['Meeting', 'Added', lost]);

    const [kept = ''] = storedIds();
    expect(await api.deleteEvent(lost)).toMatchObject({ success: true });
    expect(await api.updateEvent(kept, { ...meeting, title: 'Saved' })).toMatchObject({ success: true });
    expect(deviceEvents().map(({ title }) => title)).toEqual(['Added', 'Saved']);
    deleteOnDevice(added);
    passMinutes(6);
    await api.performSync();
    expect(getStorageEvents()).toMatchObject([{ title: 'Saved' }]);
  });

  test('neither doubles nor drops what goes with its account and comes back', async () => {
    addDeviceCalendar('en', BUYERS);
    addDeviceEvents(deviceEvent('added', 'en', { alarms: [0] }));
    await api.performSync();
    await create({ alarms: [0] });
    const [account, before] = [simulator.read('calendars'), [storedIds(), pendingReminderIds(), deviceEvents()]];
    simulator.write('calendars', { list: [], events: [] });
    await api.performSync();
    expect([await march(), pendingReminderIds()]).toMatchObject([{ length: 2 }, { length: 2 }]);
    simulator.write('calendars', account);
    await api.performSync();
    await api.performSync();
    expect([storedIds(), pendingReminderIds(), deviceEvents()]).toEqual(before);
  });

  test('keeps the events of a calendar that the user has renamed, until they are deleted there', async () => {
    const id = await create();
    await create({ calendarCategory: 'OTHER' });
    passMinutes(6);
    simulator.write('calendars', {
      list: deviceCalendars().map((each) => (each.title === BUYERS ? { ...each, title: 'Clients' } : each)),
    });
    await api.performSync();
    await api.performSync();
    expect(storedIds()).toContain(id);
    expect(pendingReminderIds()).toContain(`event_${id}_alarm_0`);
    deleteOnDevice(id);
    await api.performSync();
    expect([storedIds().length, pendingReminderIds().length]).toEqual([1, 2]);
  });

  test('leaves a young event alone that the user has moved to a calendar of their own, where Android gives it another id', async () => {
    const id = await create();
    changeDeviceEvents((all) =>
      all.map((event) => (event.id === id ? { ...event, id: 'moved', calendarId: 'personal' } : event)),
    );
    await api.performSync();
    expect([storedIds(), deviceEvents()]).toEqual([[id], []]);
  });

  test('finds an event that the user has moved, whichever of their other calendars cannot be read', async () => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const id = await create();
    changeDeviceEvents((all) => all.map((event) => (event.id === id ? { ...event, calendarId: 'personal' } : event)));
    const { getEvents } = calendars;
    jest.spyOn(calendars, 'getEvents').mockImplementation(async (ids, ...period) => {
      if (ids.includes('shared')) throw new Error('An event has an empty repeat rule');
      return getEvents(ids, ...period);
    });
    expect(await api.performSync()).toMatchObject({ success: true });
    expect(storedIds()).toEqual([id]);
  });

  test('an event that is pasted to another day, and deleted on its first, moves', async () => {
    const id = await create();
    const times = { startDate: '2025-03-25T07:00:00.000Z', endDate: '2025-03-25T08:00:00.000Z' };
    changeDeviceEvents((all) => all.map((event) => (event.id === id ? { ...event, id: 'pasted', ...times } : event)));
    await api.performSync();
    expect(getStorageEvents()).toMatchObject([{ eventId: 'pasted', startDate: '2025-03-25T10:00:00' }]);
  });

  test('an event that the user makes repeat, and then not any more, is neither doubled nor locked', async () => {
    const id = await create();
    const [event] = deviceEvents();
    const becomes = (...forms: object[]) =>
      changeDeviceEvents(() => forms.flatMap((form) => (event ? { ...event, ...form } : [])));
    const nextWeek = { startDate: '2025-03-29T07:00:00.000Z', endDate: '2025-03-29T08:00:00.000Z' };
    becomes({ id: `${id}@@1`, isOccurrence: true }, { id: `${id}@@2`, isOccurrence: true, ...nextWeek });
    await api.performSync();
    expect([deviceEvents().length, storedIds().sort()]).toEqual([2, [`${id}@@1`, `${id}@@2`]]);

    becomes({ id });
    await api.performSync();
    expect(await api.updateEvent(id, meeting)).toMatchObject({ data: { eventId: id } });
    expect(storedIds()).toEqual([id]);
  });

  test('a repeating event that went with its calendar goes once there is another, as the app could not remove it', async () => {
    addDeviceCalendar('en', BUYERS);
    addDeviceEvents(deviceEvent('weekly', 'en', { isOccurrence: true }));
    await api.performSync();
    simulator.write('calendars', { list: [], events: [] });
    await api.performSync();
    expect(storedIds()).toEqual(['weekly']);
    addDeviceCalendar('next', BUYERS);
    await api.performSync();
    expect(storedIds()).toEqual([]);
  });

  test.each([1, 10])('follows an event to another id and calendar after %i minutes', async (minutes) => {
    const url = 'https://a.test/?q=a%26b';
    const id = await create({ url });
    passMinutes(minutes);
    addDeviceCalendar('en', 'Tavorin | Other');
    const moved = { id: 'new', calendarId: 'en' };
    changeDeviceEvents((all) => all.map((event) => (event.id === id ? { ...event, ...moved } : event)));
    await api.performSync();
    expect(getStorageEvents()).toMatchObject([{ eventId: 'new', url, calendarCategory: 'OTHER' }]);
    expect([deviceEvents().length, pendingReminderIds()]).toEqual([1, ['event_new_alarm_10', 'event_new_alarm_0']]);
  });

  test('follows an event that was added on the device, and so has no block, too', async () => {
    await create();
    const { BUYER = '' } = await api.getTavorinCalendars();
    addDeviceEvents(deviceEvent('old', BUYER));
    await api.performSync();
    changeDeviceEvents((all) => all.map((event) => (event.id === 'old' ? { ...event, id: 'new' } : event)));
    await api.performSync();
    expect([storedIds().at(-1), deviceEvents().length]).toEqual(['new', 2]);
  });

  test.each([
    ['with other line ends', (text: string) => text.replaceAll('\n', '\r\n')],
    ['without the tags', (text: string) => text.replace(/<.?metadata>/g, '')],
    ['with its block cut short', (text: string) => text.replace(/.{99}<.metadata>/g, '')],
    ['with only the warning of its block', (text: string) => text.replace(/<.?metadata>|\n\{.*\}/g, '')],
  ])('an event that its account hands back %s gets no second block, and a save keeps all else', async (_, alter) => {
    const timezone = 'Europe/Madrid';
    const zone = { timezone, timezoneInfo: createEventTimezone(timezone, new Date(meeting.startDate)) };
    const record = { ...meeting, ...zone, notes: 'Call first.\nRing twice.' };
    const id = await create(record);
    const [userNotes, block = ''] = (deviceEvents()[0]?.notes ?? '').split(/(?=\n{5})/);
    // An earlier version of the app could leave several blocks in the notes.
    const notes = alter(`${userNotes}${block}\nGate 4${block}${block}`);
    changeDeviceEvents((all) => all.map((event) => ({ ...event, notes })));
    await api.performSync();
    expect(deviceEvents()).toMatchObject([{ notes }]);

    const saved = await api.updateEvent(id, { ...record, location: 'Moda' }, record);
    expect(saved).toMatchObject({ data: { isMerged: false } });
    expect(getStorageEvents()).toMatchObject([{ ...record, location: 'Moda' }]);
    expect(deviceEvents()[0]?.notes.split(/\s*<metadata>.*<.metadata>\s*/s)).toEqual([record.notes, 'Gate 4']);
  });

  const changeEvent = (changes: object) =>
    changeDeviceEvents((all) =>
      all.map((event) => (event.calendarId === 'personal' ? event : { ...event, ...changes })),
    );
  const syncTwice = async () => {
    await api.performSync();
    expect(await api.performSync()).toMatchObject({ data: { eventsUpdated: 0 } });
  };

  test("an event edited in the system's calendar app shows and rings as it is there, and nothing is written back", async () => {
    const own = { url: 'https://a.test/?q=a%26b', contactId: '17', alarms: [0], timezone: 'Europe/Madrid' };
    const id = await create({ ...own, timezoneInfo: createEventTimezone('Europe/Madrid') });
    const times = { startDate: '2025-03-22T14:00:00.000Z', endDate: '2025-03-22T15:30:00.000Z' };
    const notes = deviceEvents()[0]?.notes.replace('Call first', 'Call them');
    changeEvent({ ...times, title: 'Signing', location: 'Moda', notes, alarms: [5] });
    const edited = deviceEvents();
    await syncTwice();

    const shown = { title: 'Signing', location: 'Moda', notes: 'Call them' };
    const inMadrid = { startDate: '2025-03-22T15:00:00', endDate: '2025-03-22T16:30:00' };
    expect(getStorageEvents()).toMatchObject([{ eventId: id, ...own, ...shown, ...inMadrid }]);
    expect(simulator.read('localNotifications').pending).toMatchObject([{ fireAt: Date.parse(times.startDate) }]);
    expect(deviceEvents()).toEqual(edited);
  });

  test.each([
    ['the user adds there is shown', 'Ring twice.', 'Ring\n\ntwice.', 'Call first.\n\nRing\n\ntwice.'],
    ['its account drops everywhere is kept', /\n+/g, '\n', 'Call first.\n\nRing twice.'],
  ])('a line break that %s', async (_, before, after, shown) => {
    await create({ notes: 'Call first.\n\nRing twice.' });
    changeEvent({ notes: deviceEvents()[0]?.notes.replace(before, after) });
    await syncTwice();
    expect(getStorageEvents()).toMatchObject([{ notes: shown }]);
  });

  test('an event made a whole day there, and then not any more, follows', async () => {
    await create();
    changeEvent({ startDate: '2025-03-22T21:00:00.000Z', endDate: '2025-03-23T20:59:59.000Z', isAllDay: true });
    await syncTwice();
    expect(getStorageEvents()).toMatchObject([{ startDate: '2025-03-23T00:00:00', endDate: '2025-03-23T23:59:59' }]);
    changeEvent({ startDate: '2025-03-23T07:00:00.000Z', endDate: '2025-03-23T08:00:00.000Z', isAllDay: false });
    await syncTwice();
    expect(await march()).toMatchObject([{ start: '2025-03-23T10:00:00', end: '2025-03-23T11:00:00' }]);
  });

  test('a series that is renamed there is renamed here', async () => {
    addDeviceCalendar('en', BUYERS);
    addDeviceEvents(deviceEvent('weekly', 'en', { isOccurrence: true }));
    await api.performSync();
    changeEvent({ title: 'Team' });
    await syncTwice();
    expect(await march()).toMatchObject([{ title: 'Team', start: '2025-03-21T12:00:00', isOccurrence: true }]);
  });

  test('what an account does to an event by itself counts as no edit', async () => {
    const notes = 'Call first.\n\nRing twice. '.repeat(40).trim();
    await create({ notes });
    const before = getStorageEvents();
    const [start, end] = ['2025-03-22T07:00:01.000Z', '2025-03-22T08:00:59.000Z'];
    changeEvent({ title: ' Meeting', notes: notes.slice(0, 500), startDate: start, endDate: end });
    await syncTwice();
    expect(getStorageEvents()).toEqual(before);
  });

  test.each([
    ['holds an older copy', true],
    ['has never synced', false],
  ])("a phone that %s takes the other phone's edit, and writes nothing back", async (_, hasCopy) => {
    const url = 'https://a.test/?q=a%26b';
    const id = await create({ url });
    const olderStore = simulator.shelves.store.get(STORE_KEY);
    const olderReminders = simulator.read('localNotifications').pending;
    passMinutes(1);
    const edit = { title: 'Moved', startDate: '2025-03-23T10:00:00', endDate: '2025-03-23T11:00:00', alarms: [30] };
    await api.updateEvent(id, { ...meeting, ...edit, url, timezone: 'Europe/Madrid', contactId: '17' });
    const edited = deviceEvents();

    simulator.shelves.store.set(STORE_KEY, (hasCopy && olderStore) || '[]');
    simulator.write('localNotifications', { pending: hasCopy ? olderReminders : [] });
    passMinutes(10);
    await api.performSync();
    await api.performSync();

    const ofBlock = { timezone: 'Europe/Madrid', contactId: '17', updatedAt: '2025-03-20T07:08:00.000Z' };
    expect(getStorageEvents()).toMatchObject([{ ...edit, ...ofBlock, ...(hasCopy && { url }) }]);
    expect([deviceEvents(), simulator.callsTo('calendars.updateNotes')]).toEqual([edited, []]);
    expect(pendingReminderIds()).toEqual([`event_${id}_alarm_30`]);
  });

  test('a phone that still has an event where the other one has just moved it from follows, and does not double it', async () => {
    const id = await create();
    const olderStore = simulator.shelves.store.get(STORE_KEY) ?? '';
    passMinutes(1);
    await api.updateEvent(id, { ...meeting, calendarCategory: 'SELLER' });
    // The rest of the test is on the second phone. Its store is older, and the moved event has another id there.
    changeDeviceEvents((all) => all.map((event) => (event.title === 'Meeting' ? { ...event, id: 'there' } : event)));

    simulator.shelves.store.set(STORE_KEY, olderStore);
    simulator.shelves.store.set('tavorinDeletedEvents', '[]');
    await api.performSync();
    expect([deviceEvents().length, getStorageEvents()]).toMatchObject([
      1,
      [{ eventId: 'there', calendarCategory: 'SELLER' }],
    ]);
  });

  test('the last edit counts, also after one from a phone whose clock is ahead', async () => {
    const id = await create();
    const now = Date.now();
    passMinutes(10);
    await api.updateEvent(id, { ...meeting, title: 'Ahead' });
    const storeOfThatPhone = simulator.shelves.store.get(STORE_KEY) ?? '';
    jest.setSystemTime(now + 60_000);
    await api.updateEvent(id, { ...meeting, title: 'Last' });

    simulator.shelves.store.set(STORE_KEY, storeOfThatPhone);
    await api.performSync();
    expect(getStorageEvents()).toMatchObject([{ title: 'Last' }]);
  });

  test("an event taken over just before the other phone's edit arrives still gives way to that edit", async () => {
    const id = await create({ contactId: '17' });
    const edited = deviceEvents();
    await api.deleteEvent(id);
    await create({ title: 'Held already' });
    addDeviceEvents(...edited.map((event) => ({ ...event, title: 'Draft', notes: '' })));
    passMinutes(1);
    await api.performSync();

    deleteOnDevice(id);
    addDeviceEvents(...edited);
    await api.performSync();
    expect(getStorageEvents().at(-1)).toMatchObject({ eventId: id, title: 'Meeting', contactId: '17' });
    expect(deviceEvents()).toEqual(expect.arrayContaining(edited));
  });

  test('the soonest events get their reminders once those are allowed, and again after they were lost', async () => {
    simulator.write('permissions', { notifications: 'notDetermined' });
    addDeviceCalendar('en', BUYERS);
    const onDay = (day: number) => new Date(Date.UTC(2025, 2, 20 + day)).toISOString();
    const days = Array.from({ length: 70 }, (_, index) => 69 - index);
    addDeviceEvents(...days.map((day) => deviceEvent(`d${day}`, 'en', { startDate: onDay(day), alarms: [0] })));
    await api.performSync();
    expect(pendingReminderIds()).toEqual([]);

    const soonest = Array.from({ length: 64 }, (_, index) => `event_d${index + 1}_alarm_0`);
    await api.updateEvent('d0', { ...meeting, startDate: '2025-03-01T10:00:00' });
    expect(pendingReminderIds()).toEqual(soonest);
    await cancelAllNotificationTriggers();
    await scheduleUpcomingReminders();
    expect(pendingReminderIds()).toEqual(soonest);
  });

  test('a new event that comes sooner than all others has its reminders, whatever is pending', async () => {
    addDeviceCalendar('en', BUYERS);
    const onDay = (day: number) => new Date(Date.UTC(2025, 3, day)).toISOString();
    const days = Array.from({ length: 70 }, (_, index) => index + 1);
    addDeviceEvents(...days.map((day) => deviceEvent(`d${day}`, 'en', { startDate: onDay(day), alarms: [0] })));
    await api.performSync();
    const id = await create();
    expect(pendingReminderIds()).toHaveLength(64);
    expect(pendingReminderIds()).toEqual(expect.arrayContaining([`event_${id}_alarm_10`, `event_${id}_alarm_0`]));
  });

  test('a whole day, and its reminder, stay on their date while the user travels', async () => {
    addDeviceCalendar('en', BUYERS);
    const inIstanbul = { startDate: '2025-03-21T21:00:00.000Z', endDate: '2025-03-22T20:59:59.000Z' };
    addDeviceEvents(deviceEvent('fair', 'en', { ...inIstanbul, isAllDay: true, alarms: [60] }));
    await api.performSync();
    setDeviceZone('Europe/Lisbon');
    await scheduleUpcomingReminders();
    const { pending } = simulator.read('localNotifications');
    expect(pending.map(({ fireAt }) => new Date(fireAt))).toEqual([new Date('2025-03-21T23:00:00')]);
    expect(await march()).toMatchObject([{ start: '2025-03-22T00:00:00', end: '2025-03-22T23:59:59' }]);
  });

  test('cannot overwrite writes that are made while it waits for the device', async () => {
    const [edited, deleted] = [await create(), await create({ title: 'Deleted' })];
    const { getEvents } = calendars;
    jest.spyOn(calendars, 'getEvents').mockImplementation(async (...args) => {
      const events = await getEvents(...args);
      await new Promise((resolve) => setTimeout(resolve, 1000));
      return events;
    });

    const sync = api.performSync();
    await jest.advanceTimersByTimeAsync(1);
    const writes = [
      api.updateEvent(edited, { ...meeting, title: 'Edited' }),
      api.deleteEvent(deleted),
      create({ title: 'New', calendarCategory: 'OTHER' }),
    ];
    await jest.advanceTimersByTimeAsync(1000);
    await Promise.all([sync, ...writes]);

    expect(getStorageEvents().map(({ title }) => title)).toEqual(['Edited', 'New']);
    expect(deviceEvents().map(({ title }) => title)).toEqual(['Edited', 'New']);
  });
});

describe('reads', () => {
  test('a range is tested against true instants, and can be narrowed to a calendar or a contact', async () => {
    const times = { startDate: '2025-03-31T21:00:00', endDate: '2025-03-31T22:00:00' };
    const buyer = await create({ ...times, contactId: '17' });
    const seller = await create({ calendarCategory: 'SELLER', contactRecordId: 'A1' });
    await create({ ...times, timezone: 'America/New_York' });

    expect(await march()).toMatchObject([{ id: buyer }, { id: seller }]);
    expect(await march((await api.getTavorinCalendars()).SELLER)).toMatchObject([{ id: seller }]);
    expect(await api.getEventsForContact({ Id: 17 })).toMatchObject([{ id: buyer }]);
    expect(await api.getEventsForContact({ Id: 0, RecordId: 'A1' })).toMatchObject([{ id: seller }]);
    expect(await api.getEventsForContact({ Id: 0 })).toEqual([]);
  });

  test('recent events come from every calendar, the latest first', async () => {
    addDeviceCalendar('en', BUYERS);
    const on = (day: string, calendarId: string) =>
      deviceEvent(day, calendarId, { startDate: `2025-${day}T09:00:00Z` });
    changeDeviceEvents(() => [on('03-12', 'en'), on('03-13', 'personal'), on('04-19', 'en'), on('04-20', 'en')]);
    expect(await getRecentEvents()).toMatchObject([
      { id: '04-19', color: '#007AFF' },
      { id: '03-13', color: '#1BADF8' },
    ]);
  });

  test('a refresh reads past the store and the cache', async () => {
    await create();
    expect(await march()).toMatchObject([{ title: 'Meeting' }]);
    changeDeviceEvents((all) => all.map((event) => ({ ...event, title: 'Edited' })));
    const events = await api.refreshEventsFromDeviceCalendar('2025-03-01T00:00Z', '2025-04-01T00:00Z');
    expect(events).toMatchObject([{ title: 'Edited' }]);
  });

  test('the device answers when the store has nothing; its answer is kept for three seconds, its failure is not', async () => {
    addDeviceCalendar('en', BUYERS);
    addDeviceEvents(deviceEvent('a', 'en', { notes: 'Call: 0532 410 11 01 #follow-up' }));
    simulator.fail('calendars.getEvents');
    expect(await march()).toEqual([]);

    simulator.recover('calendars.getEvents');
    const shown = { category: 'BUYER', tags: ['follow-up'], contactInfo: { phone: '0532 410 11 01' } };
    expect(await march()).toMatchObject([shown]);
    deleteOnDevice('a');
    expect(await march()).toHaveLength(1);
    jest.advanceTimersByTime(3000);
    expect(await march()).toEqual([]);
  });
});
