import type { EventRecord } from '@/services/calendar';
import type { Environment } from './calendarState';

/** Changes events without asking or telling the user. Then reminders are updated and screens read the events again. */
export function createEventWrites({ calendarAPI, announceChange }: Environment) {
  /** Returns the new event's id, or null after a failure. */
  async function createEventWithSync(record: EventRecord): Promise<string | null> {
    const answer = await calendarAPI.createEvent(record).finally(announceChange);
    return answer.success ? answer.data.eventId : null;
  }

  const updateEventWithSync = async (eventId: string, record: EventRecord) =>
    (await calendarAPI.updateEvent(eventId, record).finally(announceChange)).success;

  const deleteEventWithSync = async (eventId: string) =>
    (await calendarAPI.deleteEvent(eventId).finally(announceChange)).success;

  return { createEventWithSync, updateEventWithSync, deleteEventWithSync };
}
