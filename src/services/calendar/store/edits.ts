import { toFormTime } from '../eventTimes';
import { extractUserNotes } from '../notes/metadataBlock';
import { getDeviceTimezone, toInstant } from '../timezones';
import type { EventRecord, StoredCalendarEvent } from './records';

type Edited = EventRecord | StoredCalendarEvent;

/**
 * Groups of fields that change together. `textOf` returns a group's values as a text to compare. Equal values have the
 * same text, whether they come from a form or from a copy.
 */
const parts: readonly { fields: readonly (keyof EventRecord)[]; textOf: (event: Edited) => string }[] = [
  { fields: ['title'], textOf: ({ title }) => title },
  { fields: ['notes'], textOf: ({ notes }) => extractUserNotes(notes) },
  { fields: ['location'], textOf: ({ location }) => location },
  { fields: ['url'], textOf: ({ url }) => url },
  { fields: ['alarms'], textOf: ({ alarms }) => [...alarms].sort((a, b) => a - b).join() },
  { fields: ['calendarCategory'], textOf: ({ calendarCategory }) => calendarCategory },
  { fields: ['contactId', 'contactRecordId'], textOf: ({ contactId = '' }) => String(contactId) },
  {
    fields: ['startDate', 'endDate', 'timezone', 'timezoneInfo'],
    textOf: ({ startDate, endDate, timezone }) =>
      [startDate, endDate].map((time) => toFormTime(toInstant(time, timezone))).join(timezone ?? getDeviceTimezone()),
  },
];

/**
 * Takes from the form only what the user has changed since opening it, and the rest from the latest copy. So the
 * changes of another phone stay.
 */
export function layEditOver(latest: StoredCalendarEvent | undefined, record: EventRecord, opened?: EventRecord) {
  if (!latest || !opened) return { edited: record, isMerged: false };
  const untouched = parts.filter(({ textOf }) => textOf(record) === textOf(opened)).flatMap(({ fields }) => fields);
  const edited: EventRecord = { ...record, ...Object.fromEntries(untouched.map((field) => [field, latest[field]])) };
  // A new list means that the user has chosen an alarm. It is written even if the form had shown the same one.
  if (record.alarms !== opened.alarms) edited.alarms = record.alarms;
  return { edited, isMerged: parts.some(({ textOf }) => textOf(latest) !== textOf(opened)) };
}
