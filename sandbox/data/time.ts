const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The service writes times in UTC without saying so: "2025-03-01T09:30:00.000". */
export function serverTime(time: number | Date = Date.now()): string {
  return new Date(time).toISOString().slice(0, -1);
}

/** Sample records are dated from today, so that they never grow stale. */
export function daysAgo(days: number): string {
  return serverTime(Date.now() - days * DAY);
}

/** The first day of the month that lies this many months back, in UTC. */
export function monthStart(monthsAgo: number): Date {
  const now = new Date();
  return new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - monthsAgo));
}
