import { dateFormatter } from './formatters';

const MILLISECONDS_PER_MINUTE = 60_000;
const ZONE_MARK = /T.*(Z|[+-]\d\d:?\d\d)$/i;

const clockFields: Intl.DateTimeFormatOptions = {
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
  hour12: false,
};

/** How many minutes a zone's clocks are ahead of UTC at an instant. Throws for a zone that the device does not know. */
export function getZoneOffsetMinutes(zone: string, instant: Date): number {
  const clock = dateFormatter('en-US', { ...clockFields, timeZone: zone }).format(instant);
  const [month = 1, day = 1, year = 0, hour = 0, minute = 0] = (clock.match(/\d+/g) ?? []).map(Number);
  // Some engines write midnight as 24.
  const shown = Date.UTC(year, month - 1, day, hour % 24, minute);
  return shown / MILLISECONDS_PER_MINUTE - Math.floor(instant.getTime() / MILLISECONDS_PER_MINUTE);
}

/** The time that a clock shows, in milliseconds, as though the clock were in UTC. */
function readClock(wallClock: Date | string): number {
  if (typeof wallClock !== 'string')
    return wallClock.getTime() - wallClock.getTimezoneOffset() * MILLISECONDS_PER_MINUTE;
  return Date.parse(wallClock.includes('T') ? `${wallClock}Z` : wallClock);
}

/** The instant at which a zone's clocks show a time. A text with a zone mark of its own names its instant already. */
export function wallClockToInstant(wallClock: Date | string, zone: string): Date {
  if (typeof wallClock === 'string' && ZONE_MARK.test(wallClock)) return new Date(wallClock);

  const shown = readClock(wallClock);
  const withOffsetAt = (instant: Date) =>
    new Date(shown - getZoneOffsetMinutes(zone, instant) * MILLISECONDS_PER_MINUTE);
  // The first guess can fall on the wrong side of a change to or from summer time.
  return withOffsetAt(withOffsetAt(new Date(shown)));
}
