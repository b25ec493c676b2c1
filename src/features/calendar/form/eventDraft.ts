import dayjs from 'dayjs';
import type { DateRangeValue } from '@/components';
import type { CalendarCategory, EventForm } from '@/core/records/calendarEvent';
import type { ContactRecord } from '@/core/records/contact';
import type { LanguageFile } from '@/locales';
import { DEFAULT_CATEGORY, extractUserNotes, toDayText } from '@/services/calendar';
import {
  createEventTimezone,
  getDeviceTimezone,
  toInstant,
  toStoredTime,
  toWallClock,
} from '@/services/calendar/timezones';
import { dayOf, isAllDay, LAST_MINUTE, MORNING, type Span, spanOf, timeOn } from '../dayMinutes';
import { contactDetailsOf, generateEventNotes, generateEventTitle } from './generatedTexts';

/** The form while it is being filled in. Its times are in the device's zone, even if the event has another zone. */
export interface EventDraft extends EventForm {
  calendarCategory: CalendarCategory;
  isEditing: boolean;
  /** The linked contact, once it has been read or chosen. */
  contact: ContactRecord | null;
  isAllDay: boolean;
  /** The event's times of day before "all day" was switched on. */
  clockTimes?: Span;
}

interface Showing {
  isEditing: boolean;
  /** The category that the agenda is filtered by. */
  currentCategory: CalendarCategory | null;
  t: LanguageFile;
}

export function openDraft(form: EventForm, { isEditing, currentCategory, t }: Showing): EventDraft {
  const calendarCategory = form.calendarCategory ?? (isEditing ? null : currentCategory) ?? DEFAULT_CATEGORY;
  return {
    ...form,
    calendarCategory,
    title: isEditing || form.title ? form.title : generateEventTitle(null, calendarCategory, t),
    alarms: isEditing || form.alarms.length > 0 ? form.alarms : [0, 15],
    isEditing,
    contact: null,
    isAllDay: isAllDay({ start: form.startDate, end: form.endDate }),
  };
}

/**
 * A title that the app has made up changes with the contact and the category. A title that the user has typed stays.
 */
function titleFor(draft: EventDraft, contact: ContactRecord | null, category: CalendarCategory, t: LanguageFile) {
  const isTyped = draft.title.trim() && draft.title !== generateEventTitle(draft.contact, draft.calendarCategory, t);
  return isTyped ? draft.title : generateEventTitle(contact, category, t);
}

export function withCategory(draft: EventDraft, calendarCategory: CalendarCategory, t: LanguageFile): EventDraft {
  const title = draft.isEditing ? draft.title : titleFor(draft, draft.contact, calendarCategory, t);
  return { ...draft, calendarCategory, title };
}

/**
 * Adds a text with the contact's details to the notes. It replaces the previous contact's text, or else comes before
 * the notes. What the user typed always stays.
 */
function notesWith({ notes, contact: previous }: EventDraft, contact: ContactRecord, t: LanguageFile): string {
  const block = generateEventNotes(contact, t);
  if (!notes.trim()) return block;
  // If the previous contact's text has no phone number or e-mail address, the user may have typed it, so it is kept.
  const oldBlock = previous && contactDetailsOf(previous).some(Boolean) && generateEventNotes(previous, t);
  if (oldBlock && notes.includes(oldBlock)) return notes.replace(oldBlock, () => block);
  return notes.includes(block) ? notes : `${block}\n\n${notes}`;
}

const linkTo = (contact: ContactRecord) => ({
  contact,
  contactId: contact.Id,
  contactRecordId: contact.RecordId || null,
});

export function withContact(draft: EventDraft, contact: ContactRecord, t: LanguageFile): EventDraft {
  const title = titleFor(draft, contact, draft.calendarCategory, t);
  return { ...draft, ...linkTo(contact), title, notes: notesWith(draft, contact, t) };
}

/** Adds the form's original contact, which has now been read, unless the user has changed or removed it since. */
export function withReadContact(draft: EventDraft, contact: ContactRecord, t: LanguageFile): EventDraft {
  if (draft.contact || draft.contactId !== contact.Id) return draft;
  return draft.isEditing ? { ...draft, ...linkTo(contact) } : withContact(draft, contact, t);
}

export function withoutContact(draft: EventDraft, t: LanguageFile): EventDraft {
  const notes = extractUserNotes(draft.notes);
  const keepsTitle = notes && (draft.isEditing || draft.title.trim());
  const title = keepsTitle ? draft.title : titleFor(draft, null, draft.calendarCategory, t);
  return { ...draft, title, notes, contact: null, contactId: undefined, contactRecordId: null };
}

export const wholeDays = ({ startDate, endDate }: DateRangeValue) => ({
  startDate: timeOn(startDate, 0),
  endDate: timeOn(endDate, LAST_MINUTE),
});

export function withAllDay(draft: EventDraft, isOn: boolean): EventDraft {
  const day = dayOf(draft.startDate);
  if (isOn) {
    const clockTimes = spanOf({ start: draft.startDate, end: draft.endDate });
    return { ...draft, ...wholeDays({ startDate: day, endDate: day }), isAllDay: true, clockTimes };
  }

  const { start, end } = draft.clockTimes ?? { start: MORNING, end: MORNING + 60 };
  // If the end's time of day is earlier than the start's, the event ended on the next day.
  const endDay = end < start ? toDayText(dayjs(day).add(1, 'day')) : day;
  return { ...draft, isAllDay: false, startDate: timeOn(day, start), endDate: timeOn(endDay, end) };
}

/** Clocks skip an hour in spring. A start in that hour moves forward. The end moves too, but not for all-day events. */
function instantsOf({ startDate, endDate }: EventForm, isAllDay: boolean): [start: Date, end: Date] {
  const start = toInstant(startDate);
  if (isAllDay || toWallClock(start) === startDate) return [start, toInstant(endDate)];
  const length = toInstant(endDate, 'UTC').getTime() - toInstant(startDate, 'UTC').getTime();
  return [start, new Date(start.getTime() + length)];
}

/** What the form returns: the same start and end, but written in the event's own zone. */
export function finishedForm({ isEditing, contact, isAllDay, clockTimes, ...form }: EventDraft): EventForm {
  // The form hides the zone of whole days, which are the device's. In another zone they would begin in mid-evening.
  const timezone = isAllDay ? getDeviceTimezone() : form.timezone;
  const [start, end] = instantsOf(form, isAllDay);
  return {
    ...form,
    startDate: toStoredTime(start, timezone),
    endDate: toStoredTime(end, timezone),
    timezone,
    timezoneInfo: createEventTimezone(timezone, start),
  };
}
