import type { CalendarCategory } from '@/core/records/calendarEvent';
import type { LanguageFile } from '@/locales';
import { findOrCreateCalendar, getConsistentCalendarForCategory } from './appCalendars';
import { createEventReader } from './eventReader';
import { ensurePermission } from './permission';
import type { EventRecord } from './store/records';
import { performSync } from './store/sync';
import { createEvent, deleteEvent, moveEvent, updateEvent } from './store/writes';

export type CalendarAnswer<Data> = { success: true; data: Data } | { success: false; error: string };

export type CalendarAPI = ReturnType<typeof createCalendarAPI>;

/** The calendar engine as screens use it. Nothing here throws. `getTexts` gives the language of new calendars. */
export function createCalendarAPI(getTexts: () => LanguageFile) {
  const reads = createEventReader();

  async function change<Data>(failure: string, work: () => Promise<Data>): Promise<CalendarAnswer<Data>> {
    try {
      return { success: true, data: await work() };
    } catch (error) {
      console.error(`❌ ${failure}:`, error);
      return { success: false, error: failure };
    } finally {
      // Also after a failure, which may have come half-way.
      reads.clearCache();
    }
  }

  async function changeWithPermission<Data>(failure: string, work: () => Promise<Data>): Promise<CalendarAnswer<Data>> {
    return (await ensurePermission()) ? change(failure, work) : { success: false, error: 'Calendar permission denied' };
  }

  const calendarFor = (record: EventRecord) => findOrCreateCalendar(record.calendarCategory, getTexts());
  const create = async (record: EventRecord) => createEvent(record, await calendarFor(record));

  async function update(eventId: string, record: EventRecord, originalCalendarId?: string) {
    const staysInCalendar =
      originalCalendarId === undefined ||
      originalCalendarId === (await getConsistentCalendarForCategory(record.calendarCategory));
    if (staysInCalendar && (await updateEvent(eventId, record))) return eventId;
    return moveEvent(eventId, record, await calendarFor(record));
  }

  return {
    ...reads,
    /** Answers the id of the category's calendar, which is made when there is none. */
    ensureCalendarForCategory: (category: CalendarCategory) =>
      changeWithPermission('Failed to create calendar', () => findOrCreateCalendar(category, getTexts())),
    /** Answers the event's id. */
    createEvent: (record: EventRecord) => changeWithPermission('Failed to create event', () => create(record)),
    /**
     * Answers the event's id: a new one when its category's calendar is not `originalCalendarId`, and it moves, or when
     * it was gone from the device, and is made again.
     */
    updateEvent: (eventId: string, record: EventRecord, originalCalendarId?: string) =>
      changeWithPermission('Failed to update event', () => update(eventId, record, originalCalendarId)),
    deleteEvent: (eventId: string) => change('Failed to delete event', () => deleteEvent(eventId)),
    performSync: () => change('Sync failed', performSync),
  };
}
