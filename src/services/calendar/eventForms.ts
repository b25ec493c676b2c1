import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import type { CalendarEventItem, EventForm } from '@/core/records/calendarEvent';
import { DEFAULT_CATEGORY } from './categories';
import { eventInstants, toFormTime } from './eventTimes';
import { extractLinkedContact } from './notes/eventMetadata';
import { extractUserNotes } from './notes/metadataBlock';
import { alarmToMinutes } from './reminders';
import type { EventRecord } from './store/records';
import { createEventTimezone, getDeviceTimezone, toInstant, toStoredTime, toWallClock } from './timezones';

/** The day as "YYYY-MM-DD", in the device's time zone. */
export const toDayText = (time?: ConfigType) => dayjs(time).format('YYYY-MM-DD');

/** Returns the next quarter hour, even if `time` is already on a quarter hour. */
function snapToNext15Minutes(time: ConfigType): Dayjs {
  const minute = dayjs(time).startOf('minute');
  return minute.add(15 - (minute.minute() % 15), 'minute');
}

const getSmartStartTime = (day: string) => (day === toDayText() ? snapToNext15Minutes(new Date()) : dayjs(day).hour(9));

/** The wall-clock time an hour later. It is computed in UTC, where no hour is skipped or repeated. */
const anHourAfter = (time: string) => toWallClock(dayjs(toInstant(time, 'UTC')).add(1, 'hour').toDate(), 'UTC');

/** Fills what `given` lacks. A new event lasts an hour: today from the next quarter hour, on other days from nine. */
export function completeEventForm(given: Partial<EventForm>, day: string): EventForm {
  const timezone = given.timezone ?? getDeviceTimezone();
  const startDate = given.startDate || toFormTime(getSmartStartTime(day));
  return {
    title: '',
    notes: '',
    location: '',
    url: '',
    ...given,
    alarms: [...new Set(given.alarms ?? [0, 10])].sort((a, b) => a - b),
    startDate,
    endDate: given.endDate || anHourAfter(startDate),
    timezone,
    timezoneInfo: given.timezoneInfo ?? createEventTimezone(timezone, toInstant(startDate)),
  };
}

/** The linked contact's id at the service, or `undefined` if the text is no such id. */
export const toContactId = (text: string | null | undefined) => Number.parseInt(text ?? '', 10) || undefined;

/**
 * The form that edits an event. If `event` is one day's part of a longer event, the form still holds the whole event.
 */
export function toEventForm(event: CalendarEventItem): EventForm {
  const timezone = event.timezone ?? getDeviceTimezone();
  const { start, end } = eventInstants(event);
  return {
    id: event.id,
    title: event.title,
    notes: extractUserNotes(event.summary),
    startDate: toFormTime(start),
    endDate: toFormTime(end),
    alarms: event.alarms.map((alarm) =>
      typeof alarm === 'number' ? alarm : Math.max(0, alarmToMinutes(alarm, start) ?? 0),
    ),
    location: event.location,
    url: event.url,
    calendarCategory: event.category,
    contactId: toContactId(event.contactId ?? extractLinkedContact(event.summary).contactId),
    contactRecordId: event.contactRecordId ?? null,
    timezone,
    timezoneInfo: event.timezoneInfo ?? createEventTimezone(timezone, start),
  };
}

/** What saving the form would write if the user had changed nothing. */
export const toOpenedRecord = (form: EventForm): EventRecord => {
  const inZone = (time: string) => toStoredTime(toInstant(time), form.timezone);
  return toEventRecord({ ...form, startDate: inZone(form.startDate), endDate: inZone(form.endDate) });
};

/** What saving a form writes. */
export function toEventRecord(form: EventForm): EventRecord {
  const { title, startDate, endDate, location, url, alarms, timezone, timezoneInfo } = form;
  return {
    title,
    notes: extractUserNotes(form.notes),
    startDate,
    endDate,
    location,
    url,
    alarms,
    calendarCategory: form.calendarCategory ?? DEFAULT_CATEGORY,
    contactId: form.contactId ? String(form.contactId) : undefined,
    contactRecordId: form.contactRecordId || undefined,
    timezone,
    timezoneInfo,
  };
}
