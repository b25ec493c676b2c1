import { calendarItem } from '@testing/calendarItem';
import { setDeviceZone } from '@testing/deviceZone';
import type { CalendarEventItem } from '@/core/records/calendarEvent';
import { files, Languages } from '@/locales';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { simulator } from '@/platform/simulator';
import { calculateTimezones } from '../timezones';
import { alarmToMinutes } from './alarms';
import { updateNotificationConfig } from './config';
import { getNotificationStats } from './diagnostics';
import { createEventNotificationWithContext, updateEventNotificationWithContext } from './eventAlarms';
import { rebuildEvent } from './payload';
import { allowReminders, requestNotificationPermissions, setUserDisabled } from './permission';
import { initializeNotificationSystem } from './presses';
import { syncNotificationsWithEvents } from './scheduling';
import type { ReminderRequest } from './types';

const viewing: ReminderRequest = { eventId: '1', title: 'Viewing', startDate: '2025-03-30T10:00:00', alarms: [10, 0] };

const pending = () => simulator.read('localNotifications').pending;
const pendingIds = () => pending().map(({ id }) => id);
const create = (changes: Partial<ReminderRequest> = {}) => syncNotificationsWithEvents([{ ...viewing, ...changes }]);

beforeEach(async () => {
  simulator.reset();
  simulator.write('permissions', { notifications: 'granted' });
  setDeviceZone('Europe/Istanbul');
  jest.useFakeTimers({ now: new Date('2025-03-20T07:00Z') });
  const t = files[Languages.En];
  updateNotificationConfig({ t, timezoneInfo: await calculateTimezones({ t, isSignedIn: true }) });
});
afterEach(() => jest.restoreAllMocks());

describe('scheduling', () => {
  test('an event in Madrid is reminded at its true instants across the change to summer time', async () => {
    await create({
      startDate: '2025-03-30T03:15:00',
      timezone: 'Europe/Madrid',
      alarms: [30, 0],
      location: 'Office',
      contactInfo: { name: 'Ana' },
    });
    expect(pending()).toMatchObject([
      {
        id: 'event_1_alarm_30',
        fireAt: Date.parse('2025-03-30T00:45Z'),
        body: 'Meeting with Ana - ⏰ 03:15 (Madrid (Europe)) - 📍 Office',
      },
      { id: 'event_1_alarm_0', fireAt: Date.parse('2025-03-30T01:15Z'), body: 'Meeting with Ana - 📍 Office' },
    ]);
  });

  test('titles count in the largest unit; an alarm that has passed is skipped, and one due now is not', async () => {
    await create({ alarms: [0, 59, 60, 1439, 14_400, 14_401] });
    expect(pending().map(({ title }) => title)).toEqual([
      'Event Starting Now',
      'Event in 59 minutes',
      'Event in 1 hour',
      'Event in 23 hour(s)',
      'Event in 10 day(s)',
    ]);
    expect(pending()[1]?.body).toBe('Viewing - ⏰ 10:00');
  });

  test('what is pending is brought into line: no more, no less, and at the present time', async () => {
    const other = { ...viewing, eventId: '1_2', alarms: [5] };
    await syncNotificationsWithEvents([viewing, other]);
    // The same clock time, a day later.
    const edited = { ...viewing, startDate: '2025-03-31T10:00:00', alarms: [10, 30] };
    await syncNotificationsWithEvents([edited, other]);
    expect(pending().map(({ id, fireAt }) => [id, new Date(fireAt).toISOString().slice(5, 16)])).toEqual([
      ['event_1_2_alarm_5', '03-30T06:55'],
      ['event_1_alarm_10', '03-31T06:50'],
      ['event_1_alarm_30', '03-31T06:30'],
    ]);
    await syncNotificationsWithEvents([other]);
    expect(pendingIds()).toEqual(['event_1_2_alarm_5']);
  });

  test('a reminder that is due may still be on its way, and goes only with its event', async () => {
    await create();
    jest.setSystemTime(new Date('2025-03-30T07:01Z'));
    await create();
    expect(pendingIds()).toEqual(['event_1_alarm_10', 'event_1_alarm_0']);
    await syncNotificationsWithEvents([]);
    expect(pendingIds()).toEqual([]);
  });

  test('switched off, nothing is scheduled or asked, but reminders are still cancelled', async () => {
    await create();
    await setUserDisabled(true);
    simulator.write('permissions', { notifications: 'notDetermined' });

    await create({ eventId: '2' });
    expect(await allowReminders()).toBe(false);
    expect(pending()).toEqual([]);
    expect(simulator.callsTo('permissions.request')).toEqual([]);
  });

  test('a missing permission is asked for', async () => {
    simulator.write('device', { os: 'android' });
    simulator.write('permissions', { notifications: 'notDetermined' });
    await create();
    expect(pending()).toEqual([]);

    expect([await allowReminders(), await allowReminders()]).toEqual([true, false]);
    expect(simulator.read('localNotifications').channels).toHaveProperty('calendar-alarms');
  });

  test.each(['granted', 'notDetermined'] as const)(
    "with the permission %s, Android's setting for exact alarms is offered until the user has answered",
    async (notifications) => {
      simulator.write('device', { os: 'android' });
      simulator.write('permissions', { notifications });
      simulator.write('localNotifications', { maySetAlarms: false });

      void requestNotificationPermissions();
      await jest.runAllTimersAsync();
      const allowed = requestNotificationPermissions();
      await jest.runAllTimersAsync();
      simulator.answerDialog('Open Settings');
      expect([await allowed, await requestNotificationPermissions()]).toEqual([true, true]);
      expect(simulator.callsTo('dialogs.alert')).toHaveLength(2);
      expect(simulator.callsTo('localNotifications.openAlarmSetting')).toHaveLength(1);
    },
  );

  test('an event as the screens hold it is reminded at its own instant, until an edit takes its alarms', async () => {
    const times = { start: '2025-03-22T12:00:00', end: '2025-03-22T13:00:00', timezone: 'Europe/Madrid' };
    const event = { ...calendarItem({ id: '1_2', ...times }), alarms: [0] };
    expect(await createEventNotificationWithContext(event)).toBe(true);
    expect(pending()).toMatchObject([{ fireAt: Date.parse('2025-03-22T09:00Z'), data: { hasCompleteData: 'true' } }]);

    await updateEventNotificationWithContext('1_2', event, { ...event, alarms: [5, 30] });
    expect(await getNotificationStats()).toEqual({ total: 2, eventIds: ['1_2'] });
    await updateEventNotificationWithContext('1_2', event, { ...event, alarms: [] });
    expect(pending()).toEqual([]);
  });

  test('a failure does not stop the other reminders', async () => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    await create({ eventId: '9', alarms: [0] });
    simulator.fail('localNotifications.cancel', 'busy');
    await create();
    expect(pendingIds()).toEqual(['event_9_alarm_0', 'event_1_alarm_10', 'event_1_alarm_0']);
    simulator.recover('localNotifications.cancel');
    await create();
    expect(pendingIds()).toEqual(['event_1_alarm_10', 'event_1_alarm_0']);
  });
});

describe('presses', () => {
  const stored = rebuildEvent('1', { eventTitle: 'As stored' });
  const onEventPress = jest.fn();
  const getEventsForDateRange = jest.fn<Promise<CalendarEventItem[]>, [string, string]>();
  let stop = () => {};

  async function listen() {
    stop();
    stop = initializeNotificationSystem({ calendarAPI: { getEventsForDateRange }, onEventPress });
    await jest.runAllTimersAsync();
  }

  async function press(id: string, actionId?: string) {
    simulator.emit('notificationPress', { id, actionId });
    await jest.runAllTimersAsync();
  }

  beforeEach(() => {
    stop();
    onEventPress.mockReset();
    getEventsForDateRange.mockReset().mockResolvedValue([]);
  });

  test('the launching press waits for the calendar, is looked up in widening ranges, and opens once', async () => {
    getEventsForDateRange.mockResolvedValueOnce([]).mockResolvedValue([stored]);
    await create();
    await press('event_1_alarm_10');
    await listen();
    await listen();

    expect(onEventPress.mock.calls).toEqual([[stored]]);
    expect(getEventsForDateRange.mock.calls.map(([from]) => from.slice(0, 7))).toEqual(['2025-02', '2024-09']);
  });

  test('"View" opens the event that the reminder carries, and "Close" nothing', async () => {
    await create({ completeEventData: stored });
    await listen();
    await press('event_1_alarm_10', 'dismiss');
    await press('event_1_alarm_0', 'view_event');

    expect(onEventPress.mock.calls).toEqual([[stored]]);
    expect(getEventsForDateRange).not.toHaveBeenCalled();
  });

  test('the event opens only once the in-app browser has closed', async () => {
    const close = jest.spyOn(inAppBrowser, 'close').mockReturnValue(new Promise(() => {}));
    await create({ completeEventData: stored });
    await listen();
    await press('event_1_alarm_0');

    expect(close).toHaveBeenCalledTimes(1);
    expect(onEventPress).not.toHaveBeenCalled();
    close.mockRestore();
  });

  test("an event that is gone is rebuilt from the reminder, in the device's zone", async () => {
    await create({ timezone: 'Europe/Madrid', contactInfo: { id: '7' } });
    await listen();
    await press('event_1_alarm_0');

    expect(onEventPress.mock.calls).toMatchObject([
      [{ id: '1', title: 'Viewing', start: '2025-03-30T11:00:00', contactId: '7', category: 'PORTFOLIO' }],
    ]);
  });
});

test.each([
  [15, 15],
  [{ date: '2025-03-30T06:29:30.000Z' }, 30],
  [{ date: '2025-03-30T07:05:30.000Z' }, -5],
  [{ date: 'soon' }, null],
  [{}, null],
])('the alarm %j is %s minutes before the start', (alarm, minutes) => {
  expect(alarmToMinutes(alarm, '2025-03-30T10:00:00')).toBe(minutes);
});
