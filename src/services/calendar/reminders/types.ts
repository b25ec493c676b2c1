import type { CalendarEventItem, EventContactInfo } from '@/core/records/calendarEvent';

export interface AlarmContactInfo extends EventContactInfo {
  id?: string;
  recordId?: string;
}

/** What the reminders of an event need to know about it. */
export interface ReminderRequest {
  eventId: string;
  title: string;
  /** A time in `timezone`, unless the text itself ends in "Z" or an offset. */
  startDate: string;
  /** Minutes before the start. */
  alarms: readonly number[];
  location?: string;
  contactInfo?: AlarmContactInfo | null;
  /** The device's zone when absent. */
  timezone?: string;
  /** Stored in the notifications, so that a press opens the event without looking it up. */
  completeEventData?: CalendarEventItem;
}
