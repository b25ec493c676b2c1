import {
  addDeviceCalendar,
  addDeviceEvents,
  changeDeviceEvents,
  deleteOnDevice,
  deviceEvent,
  deviceEvents,
  pendingReminderIds,
  resetCalendarDevice,
} from '@testing/calendarDevice';
import { setDeviceZone } from '@testing/deviceZone';
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import { flashMessages } from '@/core/messages';
import { navigateOverWizard, navigateToTab, watchFront } from '@/core/navigation';
import type { EventForm } from '@/core/records/calendarEvent';
import { files, Languages } from '@/locales';
import { calendars } from '@/platform/calendars';
import { dialogs } from '@/platform/dialogs';
import { simulator } from '@/platform/simulator';
import type { EventContact } from '@/services/calendar';
import { calculateTimezones, createEventTimezone, toInstant, toStoredTime } from '@/services/calendar/timezones';
import { completeContact } from '@/services/contacts';
import * as contactsApi from '@/services/contacts/api';
import { announceSignOut } from '@/services/signOutEvent';
import { LanguageProvider, useLanguageContext } from '../LanguageContext';
import { ModalManagerProvider, useModalManagerContext } from '../ModalManagerContext';
import { ThemeProvider } from '../ThemeContext';
import { TimezoneProvider } from '../TimezoneContext';
import { CalendarProvider, useCalendarContext } from './CalendarContext';
import { useCalendarEvents } from './useCalendarEvents';
import { useEventHandling } from './useEventHandling';

jest.mock('@/core/navigation');
jest.mock('@/services/contacts/api');

/** Runs the action, then lets the app's short delays pass. */
async function settle(action?: () => unknown) {
  await act(async () => void action?.());
  await act(() => jest.advanceTimersByTimeAsync(1500));
}

function useAgenda(item?: EventContact) {
  const calendar = useCalendarContext();
  return {
    calendar,
    ...useCalendarEvents({ currentDate: calendar.currentDate, mode: 'calendar', item }),
    ...useEventHandling({ item }),
    viewer: useModalManagerContext().eventViewer,
    locale: useLanguageContext().t.locale,
  };
}

async function launch(item?: EventContact) {
  const readZone = () => calculateTimezones({ t: files[Languages.En], isSignedIn: false });
  let timezoneInfo = await readZone();
  const wrapper = ({ children }: PropsWithChildren) =>
    [ThemeProvider, LanguageProvider, ModalManagerProvider, CalendarProvider].reduceRight(
      (inner, Provider) => createElement(TimezoneProvider, { timezoneInfo }, createElement(Provider, {}, inner)),
      children,
    );
  const { result, rerender, unmount } = renderHook(() => useAgenda(item), { wrapper });
  await settle();

  async function travelTo(zone: string) {
    setDeviceZone(zone);
    timezoneInfo = await readZone();
    await settle(() => rerender({}));
  }

  /** Like the form, converts the times from the device's time zone to the chosen one before saving. */
  function save(changes: Partial<EventForm> = {}) {
    const { initialEventForm, handleEventSave } = result.current.calendar;
    if (!initialEventForm) throw new Error('No form is open');
    const form = { ...initialEventForm, title: 'Viewing', ...changes };
    const inZone = (time: string) => toStoredTime(toInstant(time), form.timezone);
    const timezoneInfo = createEventTimezone(form.timezone, toInstant(form.startDate));
    return handleEventSave({ ...form, startDate: inZone(form.startDate), endDate: inZone(form.endDate), timezoneInfo });
  }

  async function add(changes?: Partial<EventForm>) {
    await settle(() => result.current.calendar.createEventWithForm());
    await settle(() => save(changes));
    return shown();
  }

  function shown() {
    const event = result.current.eventsByDate[result.current.calendar.currentDate]?.at(-1);
    if (!event) throw new Error('The current day has no event');
    return event;
  }

  return { app: result, unmount, save, add, shown, travelTo };
}

const comeBack = () => jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener('active'));

const lastMessage = () => flashMessages.getCurrent()?.message;

let isInFront = true;

beforeEach(() => {
  resetCalendarDevice();
  jest.clearAllMocks();
  isInFront = true;
  jest.mocked(watchFront).mockReturnValue(() => isInFront);
});

test('without the permission the form stays shut; a grant opens it, and a later refusal wins over the stored one', async () => {
  simulator.write('permissions', { calendar: 'notDetermined' });
  const { app, unmount } = await launch();
  const { calendar } = app.current;
  await settle(() => calendar.createEventWithForm());
  expect(calendar).toMatchObject({ loading: false, isEventFormVisible: false });
  expect(navigateToTab).toHaveBeenCalledWith('Assistant', { activeTab: 'agenda' });

  await settle(calendar.requestPermission);
  await settle(() => calendar.createEventWithForm());
  expect(calendar.isEventFormVisible).toBe(true);

  unmount();
  simulator.write('permissions', { calendar: 'denied' });
  const relaunched = (await launch()).app.current.calendar;
  expect(relaunched.isAuthorized).toBe(false);

  // On Android, the user can grant the permission in the system's settings while the app stays open.
  simulator.write('permissions', { calendar: 'granted' });
  await settle(() => comeBack());
  expect(relaunched.isAuthorized).toBe(true);
});

test.each([
  ['2025-03-20', '10:07:42', '2025-03-20T10:15:00', '2025-03-20T11:15:00'],
  ['2025-03-20', '10:15:00', '2025-03-20T10:30:00', '2025-03-20T11:30:00'],
  ['2025-03-20', '23:50:00', '2025-03-21T00:00:00', '2025-03-21T01:00:00'],
  ['2025-04-02T16:00:00', '10:07:00', '2025-04-02T09:00:00', '2025-04-02T10:00:00'],
])('on the day %s at %s a new event runs from %s to %s', async (day, clock, startDate, endDate) => {
  const { calendar } = (await launch()).app.current;
  jest.setSystemTime(new Date(`2025-03-20T${clock}`));
  await settle(() => {
    calendar.setCurrentDate(day);
    calendar.createEventWithForm();
  });
  expect(calendar.initialEventForm).toMatchObject({
    startDate,
    endDate,
    alarms: [0, 10],
    calendarCategory: 'PORTFOLIO',
  });
});

test('a double press saves once; the day gets its dot, also in a category that had no calendar', async () => {
  const { app, add, save } = await launch();
  await add();
  const onSuccess = jest.fn();
  await settle(() => app.current.calendar.createEventWithForm({ startDate: '2025-09-01T09:00:00' }, { onSuccess }));
  await settle(() => [save({ calendarCategory: 'BUYER' }), save({ calendarCategory: 'BUYER' })]);

  expect(onSuccess.mock.calls).toMatchObject([[{ eventId: deviceEvents()[1]?.id }]]);
  expect(Object.keys(app.current.calendar.tavorinCalendars)).toEqual(['PORTFOLIO', 'BUYER']);
  expect(app.current.markedDates).toMatchObject({ '2025-09-01': { selected: true, dots: [{ color: '#4CAF50' }] } });
});

test.each([
  ['BUYER', 'BUYER'],
  ['SELLER', null],
] as const)('under the filter BUYER, saving an event as %s leaves the filter %s', async (calendarCategory, filter) => {
  const { app, add } = await launch();
  await settle(() => app.current.calendar.setCurrentCategory('BUYER'));
  await add({ calendarCategory });
  expect(app.current.calendar.currentCategory).toBe(filter);
});

test.each([
  ['2025-03-30T01:30:00', '2025-03-29T23:30:00', '2025-03-29T22:30:00.000Z'],
  ['2025-03-30T03:30:00', '2025-03-30T01:30:00', '2025-03-30T00:30:00.000Z'],
  ['2025-03-30T04:30:00', '2025-03-30T03:30:00', '2025-03-30T01:30:00.000Z'],
  ['2025-10-26T03:30:00', '2025-10-26T02:30:00', '2025-10-26T00:30:00.000Z'],
  ['2025-10-26T04:30:00', '2025-10-26T02:30:00+01:00', '2025-10-26T01:30:00.000Z'],
  ['2025-10-26T05:30:00', '2025-10-26T03:30:00', '2025-10-26T02:30:00.000Z'],
])('%s in Istanbul is kept as %s in Madrid, also through an unchanged edit', async (start, originalStart, instant) => {
  const { app, add, save, shown } = await launch();
  const end = `${start.slice(0, 10)}T12:00:00`;
  const event = await add({ startDate: start, endDate: end, timezone: 'Europe/Madrid', alarms: [0] });
  await settle(() => app.current.handleEditEvent(event));
  await settle(save);

  expect(event).toMatchObject({ start, end, originalStart });
  expect(shown()).toEqual(event);
  expect(deviceEvents()).toMatchObject([{ id: event.id, startDate: instant }]);
  expect(simulator.read('localNotifications').pending).toMatchObject([{ fireAt: Date.parse(instant) }]);
  expect(lastMessage()).toBe(app.current.locale.event_updated_successfully);
});

test('in another zone the agenda shows the clocks there', async () => {
  const { add, shown, travelTo } = await launch();
  await add({ startDate: '2025-03-20T12:00:00', endDate: '2025-03-20T13:00:00' });
  await travelTo('Europe/Lisbon');
  expect(shown()).toMatchObject({ start: '2025-03-20T09:00:00', originalStart: '2025-03-20T12:00:00' });
});

test('a relaunch shows what was added on the device, and not what was deleted there', async () => {
  const first = await launch();
  const { id, calendarId } = await first.add();
  first.unmount();
  jest.advanceTimersByTime(6 * 60_000);
  deleteOnDevice(id);
  addDeviceEvents(deviceEvent('added', calendarId));

  const { app } = await launch();
  expect(Object.values(app.current.eventsByDate).flat()).toMatchObject([{ id: 'added' }]);
  expect(pendingReminderIds()).toEqual([]);
});

test('a launch restores what the device has just lost, also when the system takes it for a comeback', async () => {
  const first = await launch();
  const { id } = await first.add();
  first.unmount();
  deleteOnDevice(id);

  const listen = jest.mocked(AppState.addEventListener);
  const usual = listen.getMockImplementation();
  listen.mockImplementation((_, listener) => {
    listener('active');
    return { remove() {} };
  });
  const { app } = await launch();
  listen.mockImplementation(usual);
  expect(Object.values(app.current.eventsByDate).flat()).toMatchObject([{ title: 'Viewing' }]);
});

test("coming back shows the other phone's edit, and does not bring back what was deleted a moment ago", async () => {
  const { app, add, shown, save } = await launch();
  const times = { startDate: '2025-03-20T12:00:00', endDate: '2025-03-20T13:00:00', alarms: [0] };
  const deleted = await add({ ...times, title: 'Deleted' });
  await add(times);
  deleteOnDevice(deleted.id);
  const moved = { startDate: '2025-03-20T13:00:00.000Z', endDate: '2025-03-20T14:00:00.000Z' };
  const editThere = () =>
    changeDeviceEvents((all) =>
      all.map((event) => ({
        ...event,
        ...moved,
        notes: event.notes.replace(/"updatedAt":"[^"]+"/, '"updatedAt":"later"'),
      })),
    );

  // The other phone moves the event while its form is open here. Saving the form then keeps the new times, because the
  // user has not changed them.
  await settle(() => app.current.handleEditEvent(shown()));
  editThere();
  await settle(() => comeBack());
  expect(Object.values(app.current.eventsByDate).flat()).toMatchObject([
    { title: 'Viewing', start: '2025-03-20T16:00:00' },
  ]);
  expect(simulator.read('localNotifications').pending).toMatchObject([{ fireAt: Date.parse(moved.startDate) }]);
  await settle(() => save({ notes: 'Bring the keys' }));
  expect(deviceEvents()).toMatchObject([{ ...moved, notes: expect.stringMatching(/^Bring the keys/) }]);
  expect(lastMessage()).toBe(app.current.locale.event_merged);
});

test("without any of the app's calendars, an agenda that is opened later shows what the app kept", async () => {
  const first = await launch();
  await first.add();
  first.unmount();
  simulator.write('calendars', { list: [], events: [] });
  (await launch()).unmount();
  expect((await launch()).shown()).toMatchObject({ title: 'Viewing' });
});

test('a pressed reminder opens its event on its day, and an edit from there can move it', async () => {
  const { app, add, save, shown } = await launch();
  const { id } = await add({ startDate: '2025-04-02T09:00:00', endDate: '2025-04-02T10:00:00' });
  await settle(() => app.current.calendar.setCurrentDate('2025-03-20'));
  await settle(() => simulator.emit('notificationPress', { id: `event_${id}_alarm_0` }));
  const { viewer, calendar } = app.current;
  expect([viewer?.event.id, calendar.currentDate]).toEqual([id, '2025-04-02']);

  const contact = completeContact({ Id: 17 });
  jest.mocked(contactsApi.getContactDetail).mockResolvedValueOnce(contact);
  await settle(() => viewer?.handlers.onGoToProfile?.(17));
  expect(navigateOverWizard).toHaveBeenCalledWith('ContactDetail', { item: contact });

  await settle(() => viewer?.handlers.onEdit(viewer.event));
  await settle(() => save({ calendarCategory: 'SELLER' }));
  expect(deviceEvents()).toMatchObject([{ id: shown().id, calendarId: calendar.tavorinCalendars.SELLER }]);
});

test('deleting asks first, and the last event leaves the day', async () => {
  const { app, add } = await launch();
  const { id } = await add();
  const { calendar, locale } = app.current;

  for (const [answer, left] of [
    [locale.cancel, 1],
    [locale.delete, 0],
  ] as const) {
    const deletion = calendar.handleEventDeletion(id);
    await settle(() => simulator.answerDialog(answer));
    expect(await deletion).toBe(left === 0);
    expect([deviceEvents().length, Object.keys(app.current.eventsByDate).length]).toEqual([left, left]);
  }
});

test('a question about a deletion that the system takes down is a no', async () => {
  const { app } = await launch();
  jest.spyOn(dialogs, 'alert').mockImplementationOnce((_title, _message, _buttons, options) => options?.onDismiss?.());
  expect(await app.current.calendar.handleEventDeletion('1')).toBe(false);
});

test.each([
  ['closed', 0],
  ['replaced by another', 0],
  ['left for another screen', 0],
  ['still open', 1],
])('a form that is %s when its slow save ends leads on %i times', async (fate, times) => {
  const { app, save } = await launch();
  const { calendar } = app.current;
  const { createEvent } = calendars;
  jest.spyOn(calendars, 'createEvent').mockImplementationOnce(async (...args) => {
    await new Promise((resolve) => setTimeout(resolve, 5000));
    return createEvent(...args);
  });
  const onSuccess = jest.fn();
  await settle(() => calendar.createEventWithForm({ startDate: '2025-03-25T09:00:00' }, { onSuccess }));
  await settle(() => void save());
  expect(calendar.savedShowing).toBe(calendar.showing);

  if (fate === 'closed') await settle(calendar.closeCreateEvent);
  if (fate === 'replaced by another') await settle(() => calendar.createEventWithForm());
  if (fate === 'left for another screen') isInFront = false;
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect([deviceEvents().length, onSuccess.mock.calls.length]).toEqual([1, times]);
  expect(calendar.currentDate).toBe(times ? '2025-03-25' : '2025-03-20');
  expect(calendar.isEventFormVisible).toBe(fate === 'replaced by another');
});

test('a failed save and a failed sync are reported, and the form stays to be saved again', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  const { app, save } = await launch();
  const onSuccess = jest.fn();
  simulator.fail('calendars');
  await settle(() => app.current.calendar.createEventWithForm(null, { onSuccess }));
  await settle(save);

  expect([lastMessage(), onSuccess.mock.calls]).toEqual([app.current.locale.event_creation_failed, []]);
  await expect(app.current.calendar.triggerSync()).rejects.toThrow();
  logged.mockRestore();

  simulator.recover('calendars');
  expect(app.current.calendar.isEventFormVisible).toBe(true);
  await settle(save);
  expect([app.current.calendar.isEventFormVisible, onSuccess.mock.calls.length]).toEqual([false, 1]);
});

test("a contact's page shows only their events, keeps them linked, and leads to their profile", async () => {
  const { app, add, save } = await launch({ Id: 17 });
  const event = await add({ contactId: 17 });
  expect(await add({ contactId: 18 })).toEqual(event);

  await settle(() => app.current.handleEditEvent(event));
  await settle(() => save({ contactId: undefined }));
  expect(lastMessage()).toBe(app.current.locale.contact_association_required);

  const contact = completeContact({ Id: 17 });
  jest.mocked(contactsApi.getContactDetail).mockResolvedValueOnce(null).mockResolvedValueOnce(contact);
  await settle(() => app.current.handleEventPress(event));
  await settle(() => app.current.viewer?.handlers.onGoToProfile?.(17));
  expect(lastMessage()).toBe(app.current.locale.navigation_failed);
  await settle(() => app.current.viewer?.handlers.onGoToProfile?.(17));
  expect(navigateOverWizard).toHaveBeenCalledWith('ContactDetail', { item: contact });

  jest.mocked(contactsApi.getContactDetail).mockResolvedValueOnce(contact);
  isInFront = false;
  await settle(() => app.current.viewer?.handlers.onGoToProfile?.(17));
  expect(navigateOverWizard).toHaveBeenCalledTimes(1);
});

test('quick changes of day are read at most twice a second, and the last one is never lost', async () => {
  const { app, add } = await launch();
  await add();
  const { calendar } = app.current;
  const reads = jest.spyOn(calendar.calendarAPI, 'getEventsForDateRange');
  for (const day of ['2026-01-01', '2026-02-01', '2025-03-21']) {
    await act(async () => calendar.setCurrentDate(day));
    await act(() => jest.advanceTimersByTimeAsync(100));
  }
  await settle();
  expect([reads.mock.calls.length, Object.keys(app.current.eventsByDate)]).toEqual([2, ['2025-03-20']]);
});

test.each([
  ['2025-03-20', '2025-03-21'],
  ['2025-03-25', '2025-03-25'],
])('overnight, the day %s becomes %s', async (day, expected) => {
  const { app } = await launch();
  await settle(() => app.current.calendar.setCurrentDate(day));
  await act(() => jest.advanceTimersByTimeAsync(86_400_000));
  expect(app.current.calendar.currentDate).toBe(expected);
});

test('a day that was chosen the day before gives way to today on coming back, and one chosen since stays', async () => {
  const { calendar } = (await launch()).app.current;
  await settle(() => calendar.setCurrentDate('2025-03-25'));
  await settle(() => comeBack());
  expect(calendar.currentDate).toBe('2025-03-25');

  jest.setSystemTime(new Date('2025-03-21T08:00:00'));
  await settle(() => comeBack());
  expect(calendar.currentDate).toBe('2025-03-21');

  // A pressed reminder may open its day before the system reports that the app is back.
  jest.setSystemTime(new Date('2025-03-22T08:00:00'));
  await settle(() => [calendar.setCurrentDate('2025-03-25'), comeBack()]);
  expect(calendar.currentDate).toBe('2025-03-25');
});

test('a repeating event is shown where another would be edited', async () => {
  addDeviceCalendar('own', 'Tavorin | Other');
  addDeviceEvents(deviceEvent('weekly', 'own', { isOccurrence: true, startDate: '2025-03-20T09:00:00.000Z' }));
  const { app, shown } = await launch();
  await settle(() => app.current.handleEditEvent(shown()));
  expect([app.current.calendar.isEventFormVisible, app.current.viewer?.event.isOccurrence]).toEqual([false, true]);
});

test('sign-out closes the form and forgets what it held', async () => {
  const { calendar } = (await launch()).app.current;
  await settle(() => calendar.createEventWithForm({ contactId: 17 }));
  await settle(announceSignOut);
  expect(calendar).toMatchObject({ isEventFormVisible: false, initialEventForm: null });
});
