/** The zone stamp that an event carries. Only the zone's name decides a conversion. */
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
  /** Such as "UTC+03:00". For a zone of the table, the one in force in January. */
  offset: string;
  /** "CET" for a zone of the table; any other carries its offset too, as in "GMT (UTC+00:00)". */
  abbreviation: string;
  region: string;
  // Only the zones of the table have the rest.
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
