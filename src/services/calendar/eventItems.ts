import dayjs from 'dayjs';
import type { CalendarCategory, CalendarEventItem, CategoryCalendarMap } from '@/core/records/calendarEvent';
import type { DeviceCalendarEvent } from '@/platform/calendars/interface';
import type { AppCalendarEntry } from './appCalendars';
import { CALENDAR_CATEGORIES, CALENDAR_TYPES, getCalendarCategoryByColor } from './categories';
import { detectCalendarCategory } from './detection';
import { type ExtractedEventMetadata, enrichEventsWithMetadata } from './notes/eventMetadata';
import type { StoredCalendarEvent } from './store/records';
import { convertTimezone, toInstant } from './timezones';

export function copiesInRange(copies: readonly StoredCalendarEvent[], from: Date, to: Date): StoredCalendarEvent[] {
  // Converting dates is slow, so most copies are first ruled out by comparing their date texts. These ignore time
  // zones, which is why two days are allowed on each side: zones never differ by that much.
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

export function itemOfCopy(
  copy: Omit<StoredCalendarEvent, 'createdAt' | 'updatedAt' | 'lastSyncedAt'>,
  map: CategoryCalendarMap,
): CalendarEventItem {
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

function formatEvent(
  event: DeviceCalendarEvent & ExtractedEventMetadata,
  { id, title, color, type }: AppCalendarEntry,
): CalendarEventItem {
  const { hasMetadata, userNotes, rawMetadata, contactId, contactRecordId, contactInfo, tags } = event;
  return {
    ...shownFields(event),
    hasMetadata,
    userNotes,
    rawMetadata,
    contactId,
    contactRecordId,
    contactInfo,
    tags,
    id: event.id,
    alarms: event.alarms,
    category: type,
    color: CALENDAR_TYPES[type].color,
    calendarId: id,
    calendar: { id, title, color },
    isOccurrence: event.isOccurrence,
  };
}

export async function itemsOfDeviceEvents(
  events: readonly DeviceCalendarEvent[],
  appCalendars: readonly AppCalendarEntry[],
): Promise<CalendarEventItem[]> {
  return (await enrichEventsWithMetadata(events)).flatMap((event) => {
    const calendar = appCalendars.find(({ id }) => id === event.calendarId);
    return calendar ? formatEvent(event, calendar) : [];
  });
}

/** Tries the calendar's id, the calendar's title, the event's title and the calendar's colour, in this order. */
export function detectEventCategory(
  { title, calendar, calendarId }: Pick<CalendarEventItem, 'title' | 'calendar' | 'calendarId'>,
  map: CategoryCalendarMap,
): CalendarCategory | undefined {
  return (
    CALENDAR_CATEGORIES.find((category) => map[category] === (calendar?.id ?? calendarId)) ??
    detectCalendarCategory(calendar?.title ?? '') ??
    detectCalendarCategory(title) ??
    getCalendarCategoryByColor(calendar?.color)
  );
}
