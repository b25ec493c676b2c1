import type { EventTimezoneInfo } from './timezone';

export type CalendarCategory = 'OFFICIAL' | 'BUYER' | 'SELLER' | 'PORTFOLIO' | 'OTHER';

/** Minutes before the start. A device calendar may give the reminder's own time instead. */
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
  /** As stored: on the clocks of the event's own zone. */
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
}

/** The device calendar that the app keeps for each event category. */
export type CategoryCalendars = Readonly<Record<string, { id: string }>>;
