import type { EventTimezoneInfo } from './timezone';

export type CalendarCategory = 'OFFICIAL' | 'BUYER' | 'SELLER' | 'PORTFOLIO' | 'OTHER';

/** A reminder, in minutes before the event's start. A device calendar may give the time of the reminder instead. */
export type EventAlarm = number | { date?: string };

export interface EventContactInfo {
  name?: string;
  phone?: string;
  email?: string;
}

/** An event as the calendar shows it. */
export interface CalendarEventItem {
  id: string;
  title: string;
  summary: string;
  color: string;
  /** In the device's zone. */
  start: string;
  end: string;
  /** The stored start and end, in the event's own time zone. */
  originalStart?: string;
  originalEnd?: string;
  alarms: EventAlarm[];
  location: string;
  url: string;
  calendarId: string;
  calendar?: { id: string; title: string; color: string };
  category: CalendarCategory;
  contactId?: string | null;
  contactRecordId?: string | null;
  contactInfo?: EventContactInfo | null;
  tags?: string[];
  userNotes?: string;
  rawMetadata?: unknown[];
  hasMetadata: boolean;
  timezone?: string;
  timezoneInfo?: EventTimezoneInfo;
  /** One occurrence of a repeating event, which only the system's calendar app can change or delete. */
  isOccurrence?: boolean;
}

/** The id of the device calendar that receives each category's events. A category without a calendar has no key. */
export type CategoryCalendarMap = Readonly<Partial<Record<CalendarCategory, string>>>;

/** What the event form is filled with, and what it hands back. */
export interface EventForm {
  id?: string;
  title: string;
  notes: string;
  /** "YYYY-MM-DDTHH:mm:00". The form is opened with times in the device's zone, and returns times in `timezone`. */
  startDate: string;
  endDate: string;
  /** Minutes before the start, the smallest first. The form returns the same list unless the user chooses an alarm. */
  alarms: number[];
  location: string;
  url: string;
  /** When the form is opened without a category, it chooses one. */
  calendarCategory?: CalendarCategory;
  contactId?: number;
  contactRecordId?: string | null;
  timezone: string;
  timezoneInfo: EventTimezoneInfo;
}
