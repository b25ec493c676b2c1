import dayjs from 'dayjs';
import { calendars } from '@/platform/calendars';
import { enrichEventsWithMetadata } from './notes/eventMetadata';
import { orElse } from './orElse';
import { getStorageEvents } from './store/eventStore';

const UNKNOWN_COLOR = '#007AFF';

/** Returns the events of all calendars on the device, not only the app's, for whole days around today. Latest first. */
export const getRecentEvents = (daysBack = 7, daysAhead = 30) =>
  orElse([], '❌ Error fetching recent events:', async () => {
    const colors = new Map((await calendars.list()).map(({ id, color }) => [id, color]));
    const from = dayjs().subtract(daysBack, 'day').startOf('day').toDate();
    const to = dayjs().add(daysAhead, 'day').endOf('day').toDate();
    const events = await enrichEventsWithMetadata(await calendars.getEvents([...colors.keys()], from, to));
    return events.reverse().map(({ notes, startDate, endDate, ...event }) => ({
      ...event,
      summary: notes,
      color: colors.get(event.calendarId) ?? UNKNOWN_COLOR,
      start: startDate,
      end: endDate,
    }));
  });

export const getEventIdsForContact = (contactId: string | number) =>
  orElse([], 'Error getting event IDs for contact:', async () =>
    getStorageEvents()
      .filter((copy) => copy.contactId && String(copy.contactId) === String(contactId))
      .map(({ eventId }) => eventId),
  );

/** Whether the store has a copy of an event with this id or, if `hash` is given, with this hash. */
export const eventExistsInStorage = (eventId: string, hash?: string) =>
  orElse(false, 'Error checking event existence:', async () =>
    getStorageEvents().some((copy) => copy.eventId === eventId || (Boolean(hash) && copy.calendarSyncHash === hash)),
  );
