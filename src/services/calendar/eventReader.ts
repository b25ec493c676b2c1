import dayjs from 'dayjs';
import type { CalendarEventItem, CategoryCalendarMap } from '@/core/records/calendarEvent';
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

/** A contact that only the device knows has no id of the service. */
const isLinkedTo = ({ Id, RecordId }: EventContact, event: CalendarEventItem) =>
  Id ? Number(event.contactId) === Id : Boolean(RecordId) && event.contactRecordId === RecordId;

/** Reads never fail: without the permission, or on an error, there are no calendars and no events. */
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

  async function readRange(from: Date, to: Date, calendarId?: string) {
    const appCalendars = await getAppCalendars();
    const category = appCalendars.find(({ id }) => id === calendarId)?.type;
    const copies = copiesInRange(getStorageEventsRaw(), from, to).filter(
      (copy) => !category || copy.calendarCategory === category,
    );
    if (copies.length > 0) {
      const map = convertCalendarsToMap(appCalendars);
      return copies.map((copy) => itemOfCopy(copy, map));
    }

    const ids = appCalendars.filter(({ type }) => !category || type === category).map(({ id }) => id);
    return itemsOfDeviceEvents(await calendars.getEvents(ids, from, to), appCalendars);
  }

  /**
   * The events that overlap a range of two ISO texts; with `calendarId`, only those of that calendar's category.
   * They come from the store, and from the device only when the store has none.
   */
  async function getEventsForDateRange(start: string, end: string, calendarId?: string): Promise<CalendarEventItem[]> {
    if (!(await hasPermission())) return [];
    try {
      const key = `${start}-${end}-${calendarId ?? 'all'}`;
      return await eventCache.read(key, () => readRange(new Date(start), new Date(end), calendarId));
    } catch (error) {
      console.error('❌ Error fetching events:', error);
      eventCache.clear();
      return [];
    }
  }

  /** From a year ago to a year ahead. */
  async function getEventsForContact(contact: EventContact): Promise<CalendarEventItem[]> {
    const inYears = (years: number) => dayjs().add(years, 'year').toISOString();
    return (await getEventsForDateRange(inYears(-1), inYears(1))).filter((event) => isLinkedTo(contact, event));
  }

  return { getTavorinCalendars, getEventsForDateRange, getEventsForContact, clearCache };
}
