import dayjs from 'dayjs';
import type { CalendarCategory, CalendarEventItem, CategoryCalendarMap } from '@/core/records/calendarEvent';
import type { ContactRecord } from '@/core/records/contact';
import { calendars } from '@/platform/calendars';
import { type AppCalendarEntry, convertCalendarsToMap, discoverAppCalendars } from './appCalendars';
import { copiesInRange, itemOfCopy, itemsOfDeviceEvents } from './eventItems';
import { hasPermission } from './permission';
import { getStorageEvents } from './store/eventStore';
import { createTimedCache } from './timedCache';

const CALENDAR_CACHE_TIMEOUT = 10_000;
const EVENT_CACHE_TIMEOUT = 3000;

export type EventContact = Pick<ContactRecord, 'Id' | 'RecordId'>;

function getStorageEventsRaw() {
  try {
    return getStorageEvents();
  } catch (error) {
    console.error('Error reading storage events:', error);
    return [];
  }
}

/** A contact that is only in the device's address book has no `Id`, so its `RecordId` is compared. */
const isLinkedTo = ({ Id, RecordId }: EventContact, event: CalendarEventItem) =>
  Id ? Number(event.contactId) === Id : Boolean(RecordId) && event.contactRecordId === RecordId;

/**
 * Reads never fail: without the permission, or after an error, they return no calendars and no events. Only
 * `getEventsFromStorage` works without the permission.
 */
export function createEventReader() {
  const calendarCache = createTimedCache<Promise<AppCalendarEntry[]>>(CALENDAR_CACHE_TIMEOUT);
  const eventCache = createTimedCache<Promise<CalendarEventItem[]>>(EVENT_CACHE_TIMEOUT);

  function clearCache() {
    calendarCache.clear();
    eventCache.clear();
  }

  async function getAppCalendars() {
    try {
      return await calendarCache.read('tavorin-calendars', discoverAppCalendars);
    } catch (error) {
      console.error('Error getting Tavorin calendars:', error);
      calendarCache.clear();
      return [];
    }
  }

  async function getTavorinCalendars(): Promise<CategoryCalendarMap> {
    return (await hasPermission()) ? convertCalendarsToMap(await getAppCalendars()) : {};
  }

  /** Reads the app's calendars from the device again, which also stores their list. */
  async function updateCalendarStorage(): Promise<void> {
    calendarCache.clear();
    await getTavorinCalendars();
  }

  const getCalendarForCategory = async (category: CalendarCategory) => (await getTavorinCalendars())[category];

  /**
   * Returns the app's calendars, and a function that tells whether a category is wanted. If `calendarId` is one of
   * those calendars, only its category is wanted, and otherwise every category is.
   */
  async function scopeOf(calendarId?: string) {
    const appCalendars = await getAppCalendars();
    const category = appCalendars.find(({ id }) => id === calendarId)?.type;
    return { appCalendars, isWanted: (type: CalendarCategory) => !category || type === category };
  }

  async function getEventsFromStorage(start: string, end: string, calendarId?: string): Promise<CalendarEventItem[]> {
    const { appCalendars, isWanted } = await scopeOf(calendarId);
    const map = convertCalendarsToMap(appCalendars);
    return copiesInRange(getStorageEventsRaw(), new Date(start), new Date(end))
      .filter(({ calendarCategory }) => isWanted(calendarCategory))
      .map((copy) => itemOfCopy(copy, map));
  }

  async function getEventsFromDevice(start: string, end: string, calendarId?: string) {
    const { appCalendars, isWanted } = await scopeOf(calendarId);
    const ids = appCalendars.filter(({ type }) => isWanted(type)).map(({ id }) => id);
    return itemsOfDeviceEvents(await calendars.getEvents(ids, new Date(start), new Date(end)), appCalendars);
  }

  /**
   * Returns the events that overlap the time from `start` to `end`, two ISO texts. With `calendarId`, returns only
   * those of that calendar's category. Reads the store first, and the device if the store has no such events. With
   * `fromDevice`, reads only the device.
   */
  async function getEventsForDateRange(
    start: string,
    end: string,
    calendarId?: string,
    fromDevice = false,
  ): Promise<CalendarEventItem[]> {
    if (!(await hasPermission())) return [];
    try {
      return await eventCache.read(`events-${start}-${end}-${calendarId ?? 'all'}-${fromDevice}`, async () => {
        const stored = fromDevice ? [] : await getEventsFromStorage(start, end, calendarId);
        return stored.length > 0 ? stored : getEventsFromDevice(start, end, calendarId);
      });
    } catch (error) {
      console.error('❌ Error fetching events:', error);
      eventCache.clear();
      return [];
    }
  }

  function refreshEventsFromDeviceCalendar(start: string, end: string, calendarId?: string) {
    eventCache.clear();
    return getEventsForDateRange(start, end, calendarId, true);
  }

  /** The contact's events from a year ago to a year ahead. */
  async function getEventsForContact(contact: EventContact, fromDevice = false): Promise<CalendarEventItem[]> {
    const inYears = (years: number) => dayjs().add(years, 'year').toISOString();
    const events = await getEventsForDateRange(inYears(-1), inYears(1), undefined, fromDevice);
    return events.filter((event) => isLinkedTo(contact, event));
  }

  return {
    getTavorinCalendars,
    getCalendarForCategory,
    updateCalendarStorage,
    getEventsFromStorage,
    getEventsForDateRange,
    refreshEventsFromDeviceCalendar,
    getEventsForContact,
    clearCache,
    clearEventCache: eventCache.clear,
    isCacheValid: (key: string, age: number) => calendarCache.has(key, age) || eventCache.has(key, age),
    getPerformanceInfo: () => ({ cacheSize: eventCache.size(), localStorageFirst: true }),
  };
}
