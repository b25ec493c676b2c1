import type { TimezoneInfo } from '@/core/records/timezone';

const deviceTimezone = Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC';

const deviceZoneOnly: TimezoneInfo = {
  deviceTimezone,
  deviceTimezoneInfo: { id: deviceTimezone, name: deviceTimezone },
  timezoneList: [],
  timezoneOptions: [],
  isLoading: false,
  lastCalculated: 0,
};

/** The zones that the calendar offers. After a normal start the app opens only once they have been computed. */
export function useTimezones(): { timezoneInfo: TimezoneInfo; isComputed: boolean } {
  return { timezoneInfo: deviceZoneOnly, isComputed: true };
}
