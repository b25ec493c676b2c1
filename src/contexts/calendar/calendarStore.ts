import { showMessage } from '@/core/messages';
import { navigateOverWizard, watchFront } from '@/core/navigation';
import type { CalendarCategory, CalendarEventItem } from '@/core/records/calendarEvent';
import { createLatestRequest } from '@/core/requests';
import { createCalendarAPI, getCalendarsFromStorage, toDayText, toEventForm } from '@/services/calendar';
import { getContactDetail } from '@/services/contacts';
import { createStore } from '../createStore';
import type { EventViewerHandlers } from '../ModalManagerContext';
import { createAccess } from './access';
import { type CalendarState, type Environment, initialState } from './calendarState';
import { createDeletion } from './deletion';
import { createDiscovery } from './discovery';
import { createEventWrites } from './eventWrites';
import { createFormFlow, type EventFormOptions } from './formFlow';
import { createRefreshSignal } from './refreshSignal';

type EditOptions = Pick<EventFormOptions, 'requireContactAssociation'>;

function assemble({ get, set, surroundings }: Pick<Environment, 'get' | 'set' | 'surroundings'>) {
  const calendarAPI = createCalendarAPI(() => surroundings().t);
  const refresh = createRefreshSignal();
  const { discoverTavorinCalendars, forceDiscoverTavorinCalendars } = createDiscovery({ get, set, calendarAPI });

  async function announceChange() {
    await forceDiscoverTavorinCalendars();
    refresh.emit();
  }

  const environment = { get, set, surroundings, calendarAPI, announceChange };
  const { start, followComeback: syncAgain, ...access } = createAccess(environment);
  const formFlow = createFormFlow(environment);
  const writes = createEventWrites(environment);
  const handleEventDeletion = createDeletion(environment, writes.deleteEventWithSync);

  /** The date on which the user last chose a day in the calendar, or on which the calendar last moved on to today. */
  let chosenOn = toDayText();

  /** Shows a day, which may also be given as a time on that day. */
  function setCurrentDate(day: string) {
    chosenOn = toDayText();
    set({ currentDate: toDayText(day) });
  }

  /** At midnight, moves the calendar on from the old day to the new one. If it shows any other day, it stays there. */
  function followToday(today: string) {
    if (get().currentDate === chosenOn) setCurrentDate(today);
  }

  /** If the user comes back on a later date, shows today, unless a pressed reminder has just opened another day. */
  function followComeback() {
    if (chosenOn !== toDayText()) setCurrentDate(toDayText());
    return syncAgain();
  }

  /** A repeating event cannot be changed here, so it is shown instead. */
  function editEvent(event: CalendarEventItem, options?: EditOptions) {
    if (event.isOccurrence) viewEvent(event, options);
    else formFlow.createEventWithForm(toEventForm(event), { ...options, eventId: event.id });
  }

  const lookUp = createLatestRequest();

  function goToProfile(contactId: number) {
    const isInFront = watchFront();
    const sayNotFound = () => showMessage({ message: surroundings().t.locale.navigation_failed, type: 'danger' });
    void lookUp.run((signal) => getContactDetail(contactId, signal), {
      onAnswer(contact) {
        if (!contact) sayNotFound();
        else if (isInFront()) navigateOverWizard('ContactDetail', { item: contact });
      },
      onError(error) {
        console.error('Error navigating to contact profile:', error);
        sayNotFound();
      },
    });
  }

  function viewEvent(event: CalendarEventItem, options?: EditOptions) {
    const { showEventViewer, timezoneInfo } = surroundings();
    const handlers: EventViewerHandlers = {
      onEdit: (shown) => editEvent(shown, options),
      onDelete: ({ id }) => handleEventDeletion(id),
      onGoToProfile: goToProfile,
    };
    showEventViewer(event, handlers, get().tavorinCalendars, timezoneInfo);
  }

  function handleNotificationEventPress(event: CalendarEventItem) {
    setCurrentDate(event.start);
    viewEvent(event);
  }

  /** Creates the calendar if the category has none. Returns null if that fails. */
  async function getCalendarIdForCategory(category: CalendarCategory) {
    const answer = await calendarAPI.ensureCalendarForCategory(category);
    await forceDiscoverTavorinCalendars();
    return answer.success ? answer.data : null;
  }

  /** The calendar that receives the category's events. */
  async function getConsistentCalendar(category: CalendarCategory) {
    const calendarId = await calendarAPI.getCalendarForCategory(category);
    return calendarId ? (await getCalendarsFromStorage()).find(({ id }) => id === calendarId) : undefined;
  }

  const operations = {
    ...access,
    ...formFlow,
    ...writes,
    calendarAPI,
    setCurrentDate,
    setCurrentCategory: (currentCategory: CalendarCategory | null) => set({ currentCategory }),
    handleEventDeletion,
    editEvent,
    viewEvent,
    discoverTavorinCalendars,
    getCalendarIdForCategory,
    getConsistentCalendar,
    refreshAllCalendars: refresh.emit,
    subscribeToRefresh: refresh.subscribe,
  };

  return { operations, start, followComeback, followToday, handleNotificationEventPress };
}

export type CalendarContextValue = CalendarState & ReturnType<typeof assemble>['operations'];

/** Creates the store that screens read, and the functions that only its provider calls. */
export function createCalendarStore(surroundings: Environment['surroundings']) {
  const { operations, ...controls } = assemble({
    get: () => store.get(),
    set: (changes) => store.set(changes),
    surroundings,
  });
  const store = createStore<CalendarContextValue>(() => ({ ...initialState(), ...operations }));
  return { store, ...controls };
}
