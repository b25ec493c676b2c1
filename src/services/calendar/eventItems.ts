import dayjs from 'dayjs';
import type { CalendarEventItem, CategoryCalendarMap } from '@/core/records/calendarEvent';
import type { DeviceCalendarEvent } from '@/platform/interfaces/calendars';
import type { AppCalendarEntry } from './appCalendars';
import { CALENDAR_TYPES } from './categories';
import { extractEventMetadata } from './notes/eventMetadata';
import type { StoredCalendarEvent } from './store/records';
import { convertTimezone, toInstant } from './timezones';

const SLICE_LENGTH = 10;

export function copiesInRange(copies: readonly StoredCalendarEvent[], from: Date, to: Date): StoredCalendarEvent[] {
  // Comparing texts first spares most copies the conversion. No zone is two days from another.
  const earliest = dayjs(from).subtract(2, 'day').toISOString();
  const latest = dayjs(to).add(2, 'day').toISOString();
  return copies
    .filter(({ startDate, endDate }) => startDate < latest && endDate > earliest)
    .filter((copy) => toInstant(copy.startDate, copy.timezone) < to && toInstant(copy.endDate, copy.timezone) > from);
}

type Source = Pick<StoredCalendarEvent, 'title' | 'notes' | 'startDate' | 'endDate' | 'location' | 'url' | 'timezone'>;

const shownFields = ({ title, notes, startDate, endDate, location, url, timezone }: Source) => ({
  title,
  summary: notes,
  start: convertTimezone(startDate, timezone),
  end: convertTimezone(endDate, timezone),
  originalStart: startDate,
  originalEnd: endDate,
  location,
  url,
  timezone,
});

export function itemOfCopy(copy: StoredCalendarEvent, map: CategoryCalendarMap): CalendarEventItem {
  const category = copy.calendarCategory;
  return {
    ...shownFields(copy),
    id: copy.eventId,
    alarms: copy.alarms,
    category,
    color: CALENDAR_TYPES[category].color,
    calendarId: map[category] ?? '',
    contactId: copy.contactId ? String(copy.contactId) : undefined,
    contactRecordId: copy.contactRecordId,
    hasMetadata: true,
    timezoneInfo: copy.timezoneInfo,
    isOccurrence: copy.isOccurrence,
  };
}

function formatEvent(event: DeviceCalendarEvent, { id, title, color, type }: AppCalendarEntry): CalendarEventItem {
  return {
    ...shownFields(event),
    ...extractEventMetadata(event.notes, event.title),
    id: event.id,
    alarms: event.alarms,
    category: type,
    color: CALENDAR_TYPES[type].color,
    calendarId: id,
    calendar: { id, title, color },
    isOccurrence: event.isOccurrence,
  };
}

/** Reading the notes is slow, so the screen gets a turn after every few events. */
export async function itemsOfDeviceEvents(
  events: readonly DeviceCalendarEvent[],
  appCalendars: readonly AppCalendarEntry[],
): Promise<CalendarEventItem[]> {
  const items: CalendarEventItem[] = [];
  for (const [index, event] of events.entries()) {
    if (index > 0 && index % SLICE_LENGTH === 0) await new Promise((resolve) => setTimeout(resolve, 1));
    const calendar = appCalendars.find(({ id }) => id === event.calendarId);
    if (calendar) items.push(formatEvent(event, calendar));
  }
  return items;
}
