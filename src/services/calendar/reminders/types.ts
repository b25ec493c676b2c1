import type { CalendarEventItem, EventContactInfo } from '@/core/records/calendarEvent';

export interface AlarmContactInfo extends EventContactInfo {
  id?: string;
  recordId?: string;
}

/** An event, as far as its reminders need it. */
export interface ReminderRequest {
  eventId: string;
  title: string;
  /** On the clocks of `timezone`, or with a zone mark of its own. */
  startDate: string;
  /** Minutes before the start. */
  alarms: readonly number[];
  location?: string;
  contactInfo?: AlarmContactInfo | null;
  /** The device's zone when absent. */
  timezone?: string;
  /** Travels with the reminders, so that a press opens the event without looking it up. */
  completeEventData?: CalendarEventItem;
}
