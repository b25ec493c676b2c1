export { convertTimezone, createEventTimezone, toInstant, toStoredTime, toWallClock } from './conversions';
export { getTimezoneAbbreviation, getTimezoneCity, getTimezoneDisplayName } from './names';
export { formatTimezoneOffset, getDeviceTimezone, getTimezoneOffset, isValidTimezone } from './offsets';
export { calculateTimezones, deviceZoneOnly } from './timezoneInfo';
