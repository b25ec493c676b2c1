import { type EventTimeRange, QUARTER, roundToQuarter, type Span } from '../dayMinutes';
import { toMinutes } from './scale';

/** Where a block is held: in its middle, or by one of its two handles. */
export type Grip = 'move' | 'top' | 'bottom';

/** One day's part of the time that is being chosen. */
export interface Choice {
  range: EventTimeRange;
  title: string;
  color: string;
  timezone: string;
  grips: readonly Grip[];
}

/** The span after a drag of `distance` points, in steps of a quarter hour. It may reach beyond the day. */
export function draggedSpan({ start, end }: Span, grip: Grip, distance: number): Span {
  const shift = roundToQuarter(Math.round(toMinutes(distance)));
  return { start: grip === 'bottom' ? start : start + shift, end: grip === 'top' ? end : end + shift };
}

/** A handle does not make a block shorter than a quarter hour. */
export const isAllowed = ({ start, end }: Span, grip: Grip) => grip === 'move' || end - start >= QUARTER;
