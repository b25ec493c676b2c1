/** The time zone that is stored with an event. Times are converted by `originalTimezone` alone. */
export interface EventTimezoneInfo {
  originalTimezone: string;
  /** Minutes east of UTC at the event's start. */
  utcOffset: number;
  isDST: boolean;
}

export interface TimezoneEntry {
  /** The IANA name. */
  id: string;
  /** Such as "Berlin (Europe)". */
  name: string;
  /** Such as "UTC+03:00". `getTimezoneInfo` returns the offset of January, even in July. */
  offset: string;
  /** Such as "CET". Functions that look up the current offset add it here: "CET (UTC+01:00)". */
  abbreviation: string;
  region: string;
  // Only the zones of `zoneTable` have the rest.
  isDSTCapable?: boolean;
  standardTimeOffset?: string;
  summerTimeOffset?: string;
  standardAbbreviation?: string;
  summerAbbreviation?: string;
}

export interface TimezoneOption {
  label: string;
  /** The IANA name. */
  value: string;
  offset?: string;
  abbreviation?: string;
  /** Marks the device's own zone, which comes first. */
  isRecommended?: boolean;
}

export interface TimezoneInfo {
  deviceTimezone: string;
  deviceTimezoneInfo: TimezoneEntry;
  /** Both lists are empty while nobody is signed in. */
  timezoneList: TimezoneEntry[];
  timezoneOptions: TimezoneOption[];
  isLoading: boolean;
  lastCalculated: number;
}
