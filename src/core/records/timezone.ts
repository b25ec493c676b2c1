export interface TimezoneEntry {
  /** The IANA name. */
  id: string;
  name: string;
  /** Such as "UTC+03:00". */
  offset?: string;
  abbreviation?: string;
  region?: string;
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
