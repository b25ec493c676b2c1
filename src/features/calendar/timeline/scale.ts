/**
 * Converts between minutes and points, 90 minutes being 75 points, and picks the label room by
 * width.
 */
export const HOUR_HEIGHT = 50;

export const toPoints = (minutes: number) => (minutes * HOUR_HEIGHT) / 60;
export const toMinutes = (points: number) => (points * 60) / HOUR_HEIGHT;

/** The room for the hour labels. */
export function leftInsetFor(width: number): number {
  if (width < 500) return 56;
  return width < 700 ? 64 : 72;
}
