import {
  clampTimeToDay,
  dayOf,
  type EventTimeRange,
  isMultiDay,
  LAST_MINUTE,
  QUARTER,
  rangeOn,
  roundToQuarter,
  type Span,
  spanOf,
} from '../dayMinutes';

/** Kept within the day, and at least a minute long. */
export function slotOn(day: string, span: Span): EventTimeRange {
  const start = Math.min(clampTimeToDay(span.start), LAST_MINUTE - 1);
  return rangeOn(day, { start, end: Math.max(clampTimeToDay(span.end), start + 1) });
}

/** A long press moves the nearer end of the range to it, or starts a new hour on a day that the range does not begin on. */
export function afterLongPress(range: EventTimeRange, day: string, minute: number): EventTimeRange {
  const pressed = clampTimeToDay(roundToQuarter(minute));
  if (day !== dayOf(range.start)) {
    const start = Math.min(pressed, LAST_MINUTE + 1 - QUARTER);
    return slotOn(day, { start, end: start + 60 });
  }

  const { start, end } = spanOf(range);
  const movesStart = isMultiDay(range) ? pressed <= end : pressed - start <= end - pressed;
  const kept = movesStart ? end : start;
  return slotOn(day, { start: Math.min(pressed, kept), end: Math.max(pressed, kept) });
}

/** The same times of day. Those of a range over several days may be in no order, and then make an hour. */
export function carriedTo(range: EventTimeRange, day: string): EventTimeRange {
  const { start, end } = spanOf(range);
  return slotOn(day, { start, end: end > start ? end : start + 60 });
}

/** A start after the end changes places with it. */
export const inOrder = (one: string, other: string): EventTimeRange =>
  one > other ? { start: other, end: one } : { start: one, end: other };
