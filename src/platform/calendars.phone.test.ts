import { setDeviceZone } from '@testing/deviceZone';
import * as Calendar from 'expo-calendar/legacy';
import { calendars } from './calendars';
import { system } from './system';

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
