import { setDeviceZone } from '@testing/deviceZone';
import * as Calendar from 'expo-calendar/legacy';
import { system } from '../system';
import { calendars } from '.';

const getEvents: jest.Mock = jest.mocked(Calendar.getEventsAsync);
const getEvent: jest.Mock = jest.mocked(Calendar.getEventAsync);

const times = { startDate: '2025-03-21T00:00:00.000Z', endDate: '2025-03-22T00:00:00.000Z' };
const details = { ...times, title: 'Viewing', notes: '', location: '', url: '', alarms: [10, 0] };

function fetchAs(...events: object[]) {
  getEvents.mockResolvedValueOnce(events.map((event) => ({ id: '1', calendarId: 'own', ...times, ...event })));
  return calendars.getEvents(['own'], new Date(0), new Date());
}

beforeEach(() => jest.clearAllMocks());

test('alarms are minutes before the start, both ways', async () => {
  await calendars.createEvent('own', details);
  const written = [{ relativeOffset: -10 }, { relativeOffset: 0 }];
  expect(jest.mocked(Calendar.createEventAsync).mock.calls).toMatchObject([['own', { alarms: written }]]);

  const alarms = [...written, { absoluteDate: times.startDate, relativeOffset: 0 }];
  expect(await fetchAs({ alarms })).toMatchObject([{ alarms: [10, 0, { date: times.startDate }] }]);
});

test('events of calendars that were not asked for are left out', async () => {
  expect(await fetchAs({ calendarId: 'personal' })).toEqual([]);
});

test("Android's whole day in UTC stays on its date west of Greenwich", async () => {
  setDeviceZone('America/New_York');
  const local = { startDate: '2025-03-21T04:00:00.000Z', endDate: '2025-03-22T03:59:59.000Z' };
  expect(await fetchAs({ allDay: true, ...(system.isIOS && local) })).toMatchObject([local]);
});

test("a time in Arabic or Persian figures is read, and no two calls share Android's formatter", async () => {
  const fetched = await fetchAs({ startDate: '٢٠٢٥-٠٣-٢١T٠٩:٠٠:٠٠.٠٠٠Z', endDate: '۲۰۲۵-۰۳-۲۱T۱۰:۰۰:۰۰.۰۰۰Z' });
  expect(fetched).toMatchObject([{ startDate: '2025-03-21T09:00:00.000Z', endDate: '2025-03-21T10:00:00.000Z' }]);

  let end = (_events: object[]) => {};
  getEvents.mockReturnValueOnce(new Promise((resolve) => (end = resolve)));
  const [fetching, creating] = [
    calendars.getEvents(['own'], new Date(0), new Date()),
    calendars.createEvent('own', details),
  ];
  await new Promise(setImmediate);
  expect(Calendar.createEventAsync).not.toHaveBeenCalled();
  end([]);
  await Promise.all([fetching, creating]);
  expect(Calendar.createEventAsync).toHaveBeenCalled();
});

test('each occurrence has its own id, and none can be written to', async () => {
  const recurrenceRule = { frequency: 'daily' };
  const [first, second] = await fetchAs({ recurrenceRule }, { recurrenceRule, startDate: times.endDate });
  expect(first?.id).not.toBe(second?.id);

  getEvent.mockResolvedValue({ id: '1', recurrenceRule });
  await expect(calendars.removeEvent(String(second?.id))).rejects.toThrow('repeating');
  await expect(calendars.updateEvent('1', details)).rejects.toThrow('repeating');
  expect(getEvent.mock.calls).toEqual([['1'], ['1']]);
});

test('an event that is gone cannot be updated but counts as removed, unlike one that cannot be looked up', async () => {
  const code = system.isIOS ? 'ERR_EVENT_NOT_FOUND' : 'E_EVENT_NOT_FOUND';
  getEvent.mockRejectedValue(Object.assign(new Error('Not found'), { code }));
  await expect(calendars.updateEvent('1', details)).rejects.toThrow();
  await calendars.removeEvent('1');

  getEvent.mockRejectedValue(new Error('Missing permission'));
  await expect(calendars.removeEvent('1')).rejects.toThrow();
  expect(Calendar.updateEventAsync).not.toHaveBeenCalled();
  expect(Calendar.deleteEventAsync).not.toHaveBeenCalled();
});

const lastUpdate = () => jest.mocked(Calendar.updateEventAsync).mock.lastCall?.[1];
const byMail = { relativeOffset: -10, method: 'email' };
const onArrival = { title: 'Office', proximity: 'enter', radius: 100 };
const position = { latitude: 41, longitude: 29 };
const atOffice = { relativeOffset: 0, structuredLocation: { ...onArrival, coord: position } };

test('a change of the notes names all that the system would reset, as it was, and nothing else', async () => {
  const own = { title: 'Fair', location: 'Hall', allDay: true, availability: 'free' };
  const alarms = [byMail, { absoluteDate: times.startDate, relativeOffset: 0 }];
  getEvent.mockResolvedValue({ ...times, ...own, alarms, notes: 'Old', url: 'https://a.test/?q=a&b', timeZone: 'UTC' });

  expect(await calendars.updateNotes('1', (notes) => `${notes} and new`)).toBe(true);
  const kept = system.isIOS ? own : { timeZone: 'UTC', endTimeZone: 'UTC' };
  expect(lastUpdate()).toEqual({ ...kept, alarms, notes: 'Old and new' });
});

test.each([atOffice, { relativeOffset: -0.5 }])('the notes stay where a write would spoil %j', async (alarm) => {
  getEvent.mockResolvedValue({ ...times, alarms: [alarm] });
  expect(await calendars.updateNotes('1', () => 'New')).toBe(false);
  expect(Calendar.updateEventAsync).not.toHaveBeenCalled();
});

test('an update keeps the kind of each alarm that stays', async () => {
  getEvent.mockResolvedValue({ ...times, alarms: [byMail, atOffice, { relativeOffset: -60, method: 'sms' }] });
  await calendars.updateEvent('1', { ...details, alarms: [0, 5, 10] });
  expect(lastUpdate()?.alarms).toEqual([
    { relativeOffset: 0, structuredLocation: { ...onArrival, coords: position } },
    { relativeOffset: -5, method: 'alert' },
    byMail,
  ]);
});

test("a move keeps the kinds of the alarms, and iOS's own link, or leaves the event where it was", async () => {
  getEvent.mockResolvedValue({ ...times, alarms: [byMail] });
  const { url, ...unlinked } = details;
  const move = () => calendars.moveEvent('1', 'other', { ...unlinked, alarms: [10] });
  const refusal = new Error('Read-only');

  if (system.isIOS) {
    jest.mocked(Calendar.updateEventAsync).mockResolvedValueOnce('moved').mockRejectedValueOnce(refusal);
    expect(await move()).toBe('moved');
    expect(lastUpdate()).toMatchObject({ calendarId: 'other', alarms: [byMail] });
    expect(lastUpdate()).not.toHaveProperty('url');
  } else {
    jest.mocked(Calendar.createEventAsync).mockResolvedValue('moved');
    expect(await move()).toBe('moved');
    expect(jest.mocked(Calendar.createEventAsync).mock.lastCall).toMatchObject(['other', { alarms: [byMail] }]);
    jest.mocked(Calendar.deleteEventAsync).mockRejectedValueOnce(refusal);
  }
  await expect(move()).rejects.toThrow(refusal);
  expect(jest.mocked(Calendar.deleteEventAsync).mock.calls).toEqual(system.isIOS ? [] : [['1'], ['1'], ['moved']]);
});

test('whole days are written as each system keeps them', async () => {
  setDeviceZone('America/New_York');
  const local = { startDate: '2025-03-21T04:00:00.000Z', endDate: '2025-03-22T03:59:00.000Z' };
  getEvent.mockResolvedValue({ ...times, allDay: true, timeZone: 'UTC' });
  await calendars.updateEvent('1', { ...details, ...local, isAllDay: true });
  expect(lastUpdate()).toMatchObject({ allDay: true, ...(system.isIOS ? local : { ...times, timeZone: 'UTC' }) });
});

if (system.isIOS) {
  test('a calendar that the default account refuses goes to iCloud, and else stays on the device', async () => {
    jest.mocked(Calendar.getSourcesAsync).mockResolvedValue([
      { id: 'phone', type: 'local', name: 'Default' },
      { id: 'work', type: 'caldav', name: 'Work' },
      { id: 'cloud', type: 'caldav', name: 'iCloud' },
    ]);
    const refusal = new Error('That account does not allow calendars to be added');
    const create = jest.mocked(Calendar.createCalendarAsync).mockRejectedValueOnce(refusal);
    create.mockRejectedValueOnce(refusal);

    expect(await calendars.create({ title: 'Tavorin', color: '#4CAF50', account: '' })).toBe('calendar-id');
    expect(create.mock.calls.map(([calendar]) => calendar?.sourceId)).toEqual([undefined, 'cloud', 'phone']);
  });
}
