export interface DeviceCalendar {
  id: string;
  title: string;
  /** "#RRGGBB", in capitals. */
  color?: string;
  isWritable: boolean;
  /** Android returns no events for a calendar that the user has hidden. */
  isHidden: boolean;
}

export interface NewDeviceCalendar {
  title: string;
  color: string;
  /**
   * Android: the name of the on-device account that holds the calendar. On iOS, this name is not used: `create` tries
   * the default calendar's account first, then iCloud, then the device itself.
   */
  account: string;
}

export interface DeviceEventDetails {
  title: string;
  notes: string;
  /** ISO 8601, in UTC. */
  startDate: string;
  endDate: string;
  location: string;
  /** Android has no place for a link. iOS returns it decoded, so never write back a link that was read from there. */
  url: string;
  /** Minutes before the start. */
  alarms: number[];
  /** A whole-day event runs from midnight to the end of its last day, on the device's clocks. */
  isAllDay?: boolean;
}

/**
 * The event keeps its link if `url` is left out. An alarm that the event already has keeps its kind: one that comes by
 * e-mail still does.
 */
export type DeviceEventUpdate = Omit<DeviceEventDetails, 'url'> & { url?: string };

export interface DeviceCalendarEvent extends Omit<DeviceEventDetails, 'alarms'> {
  id: string;
  calendarId: string;
  /** Each is a number of minutes before the start, or a fixed time. */
  alarms: (number | { date: string })[];
  /** One occurrence of a repeating event, with an id of its own. */
  isOccurrence?: boolean;
}

/**
 * Needs the permission "calendar". Repeating events can only be read: a write would change the whole series on one
 * system, and only its first occurrence on the other.
 */
export interface Calendars {
  list(): Promise<DeviceCalendar[]>;
  /** Returns the new calendar's id. */
  create(calendar: NewDeviceCalendar): Promise<string>;
  /** Earliest first. Android leaves out an event that starts before `from` or ends after `to`. */
  getEvents(calendarIds: readonly string[], from: Date, to: Date): Promise<DeviceCalendarEvent[]>;
  /** Null when no event has the id. May be another app's event: Android reuses ids once its calendar data is erased. */
  getEvent(id: string): Promise<DeviceCalendarEvent | null>;
  /** Returns the new event's id. */
  createEvent(calendarId: string, details: DeviceEventDetails): Promise<string>;
  /** The event stays in its calendar. Fails when the event no longer exists. */
  updateEvent(id: string, details: DeviceEventUpdate): Promise<void>;
  /**
   * Updates the event and moves it to another calendar. Returns its id there. If this fails, the event stays as it was.
   */
  moveEvent(id: string, calendarId: string, details: DeviceEventUpdate): Promise<string>;
  /** Changes only the notes. Returns false, and changes nothing, if the event's alarms would not survive the change. */
  updateNotes(id: string, change: (notes: string) => string): Promise<boolean>;
  /** An event that is already gone counts as removed. */
  removeEvent(id: string): Promise<void>;
}
