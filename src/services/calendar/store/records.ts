import type { CalendarCategory } from '@/core/records/calendarEvent';
import type { EventTimezoneInfo } from '@/core/records/timezone';

/** A whole event that is to be written. If it names no contact, the event's contact is unlinked. */
export interface EventRecord {
  title: string;
  /** Without the metadata block that the app keeps at the end of the device event's notes. */
  notes: string;
  /**
   * A time in `timezone`, as "YYYY-MM-DDTHH:mm:00". When the clocks go back, an hour occurs twice. A time in its second
   * pass ends with the offset: "2026-10-25T02:30:00+01:00" in Madrid.
   */
  startDate: string;
  endDate: string;
  location: string;
  url: string;
  /** Minutes before the start. */
  alarms: number[];
  calendarCategory: CalendarCategory;
  contactId?: string | number;
  contactRecordId?: string;
  timezone: string;
  timezoneInfo: EventTimezoneInfo;
}

/**
 * The app's copy of a device event. Without a `timezone`, its times are ISO instants or, for a whole-day event, times
 * on the device's clocks.
 */
export interface StoredCalendarEvent extends Omit<EventRecord, 'timezone' | 'timezoneInfo'> {
  /** The device event's id, or one that the app makes if the event has disappeared with all of the app's calendars. */
  eventId: string;
  timezone?: string;
  timezoneInfo?: EventTimezoneInfo;
  createdAt: string;
  updatedAt: string;
  /** When the app last saved or restored the event on the device, or first copied it from there. */
  lastSyncedAt: string;
  /** The `syncHash` of the metadata block, as the app last wrote it to the device event or read it from there. */
  calendarSyncHash?: string;
  /** True for one occurrence of a repeating event. The app shows it, but cannot change it. */
  isOccurrence?: boolean;
}

/** What a save returns. */
export interface SavedEvent {
  /** A new id if the event has moved to another calendar, or had to be created again. */
  eventId: string;
  start: Date;
  /**
   * The event was changed elsewhere while the form was open. Those changes were kept where the user had edited nothing.
   */
  isMerged?: boolean;
}

export interface CalendarSyncResult {
  /** Device events that the store lacked, and of which it now has a copy. */
  eventsCreated: number;
  /** Device events that were given a metadata block, and copies that took over an edit made elsewhere. */
  eventsUpdated: number;
  /** Copies written to the device again, under a new id. */
  eventsRecovered: number;
  /** Copies dropped because the user deleted their device event. */
  nativeDeletionsRespected: number;
  errors: string[];
  /** The counts as a sentence, for a log. */
  summary: string;
}
