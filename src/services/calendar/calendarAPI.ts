import type { CalendarCategory } from '@/core/records/calendarEvent';
import type { LanguageFile } from '@/locales';
import { createEventReader } from './eventReader';
import { ensurePermission } from './permission';
import type { CalendarSyncResult, EventRecord } from './store/records';
import { performSync } from './store/sync';
import { createEvent, deleteEvent, ensureCalendar, updateEvent } from './store/writes';

export type CalendarAnswer<Data> = { success: true; data: Data } | { success: false; error: string };

export type CalendarAPI = ReturnType<typeof createCalendarAPI>;

/**
 * The calendar engine as screens use it. Nothing here throws. `getTexts` returns the dictionary that names new
 * calendars.
 */
export function createCalendarAPI(getTexts: () => LanguageFile) {
  const reads = createEventReader();

  async function change<Data>(failure: string, work: () => Promise<Data>): Promise<CalendarAnswer<Data>> {
    try {
      return { success: true, data: await work() };
    } catch (error) {
      console.error(`❌ ${failure}:`, error);
      return { success: false, error: failure };
    } finally {
      // The cache is cleared after a failure too, as part of the change may have been made.
      reads.clearCache();
    }
  }

  async function changeWithPermission<Data>(failure: string, work: () => Promise<Data>): Promise<CalendarAnswer<Data>> {
    return (await ensurePermission()) ? change(failure, work) : { success: false, error: 'Calendar permission denied' };
  }

  return {
    ...reads,
    /** Returns the id of the category's calendar, which is created if there is none. */
    ensureCalendarForCategory: (category: CalendarCategory) =>
      changeWithPermission('Failed to create calendar', () => ensureCalendar(category, getTexts())),
    createEvent: (record: EventRecord) =>
      changeWithPermission('Failed to create event', () => createEvent(record, getTexts())),
    /** `opened` is the event that the form was opened with. If it is given, only what differs from it is changed. */
    updateEvent: (eventId: string, record: EventRecord, opened?: EventRecord) =>
      changeWithPermission('Failed to update event', () => updateEvent(eventId, record, getTexts(), opened)),
    deleteEvent: (eventId: string) => change('Failed to delete event', () => deleteEvent(eventId)),
    /** Also fails when an event that the device had lost could not be restored. */
    async performSync(restoresYoung?: boolean): Promise<CalendarAnswer<CalendarSyncResult>> {
      const answer = await change('Sync failed', () => performSync(restoresYoung));
      const errors = answer.success ? answer.data.errors.join(', ') : '';
      return errors ? { success: false, error: errors } : answer;
    },
  };
}
