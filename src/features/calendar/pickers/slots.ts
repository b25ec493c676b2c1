import {
  clampTimeToDay,
  DAY_MINUTES,
  dayAt,
  dayNumberOf,
  dayOf,
  type EventTimeRange,
  isMultiDay,
  LAST_MINUTE,
  minuteOf,
  QUARTER,
  rangeOn,
  roundToQuarter,
  type Span,
  spanOf,
  timeOn,
} from '../dayMinutes';

/** A range on one day, kept within that day and at least a minute long. */
export function slotOn(day: string, span: Span): EventTimeRange {
  const start = Math.min(clampTimeToDay(span.start), LAST_MINUTE - 1);
  return rangeOn(day, { start, end: Math.max(clampTimeToDay(span.end), start + 1) });
}

/**
 * The range after a long press on the timeline. Its start or its end moves to the pressed time, whichever is nearer. On
 * any day other than the range's first, the range becomes the hour from the pressed time on.
 *
 * If the range has several days, a press on its first day shortens it to that day. Take Monday 9:00 to Wednesday 17:00:
 * - A press at 11:00 makes it Monday 11:00 to 17:00, from the pressed time to the old end's time of day.
 * - A press at 18:00 is later than the old end's time of day, and makes it Monday 9:00 to 18:00, from the old start to
 *   the pressed time.
 */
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

/**
 * Moves the range to another day, at the same times of day. A range over several days is shortened to that one day. If
 * its end would then not be later than its start, it lasts an hour.
 */
export function carriedTo(range: EventTimeRange, day: string): EventTimeRange {
  const { start, end } = spanOf(range);
  return slotOn(day, { start, end: end > start ? end : start + 60 });
}

/** Minutes since the start of 1970, counted as if the clocks had never been changed. */
const totalMinutesOf = (time: string) => dayNumberOf(dayOf(time)) * DAY_MINUTES + minuteOf(time);
const lengthOf = ({ start, end }: EventTimeRange) => totalMinutesOf(end) - totalMinutesOf(start);

function movedBy(minutes: number, time: string): string {
  const moved = totalMinutesOf(time) + minutes;
  const dayNumber = Math.floor(moved / DAY_MINUTES);
  return timeOn(dayAt(dayNumber), moved - dayNumber * DAY_MINUTES);
}

/** If the new start reaches the end, the end moves too, so that the range keeps its length. */
export const withStart = (range: EventTimeRange, start: string): EventTimeRange => ({
  start,
  end: start < range.end ? range.end : movedBy(lengthOf(range), start),
});

/** If the new end reaches the start, the start moves too, so that the range keeps its length. */
export const withEnd = (range: EventTimeRange, end: string): EventTimeRange => ({
  start: end > range.start ? range.start : movedBy(-lengthOf(range), end),
  end,
});
