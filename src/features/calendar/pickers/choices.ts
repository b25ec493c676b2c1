import type { EventsByDate } from '@/contexts';
import { dayAt, dayNumberOf, dayOf, type EventTimeRange, isMultiDay, LAST_MINUTE, timeOn } from '../dayMinutes';
import type { Choice, Grip } from '../timeline/choice';

/** The event whose time is being changed. */
export interface ExistingEvent {
  id?: string;
  title: string;
  color: string;
}

/** Leaves out the event that is being changed, as it cannot conflict with itself. */
export function withoutEvent(eventsByDate: EventsByDate, id: string | undefined): EventsByDate {
  if (!id) return eventsByDate;
  return Object.fromEntries(
    Object.entries(eventsByDate).map(([day, events]) => [day, events.filter((event) => event.id !== id)]),
  );
}

function partOn({ start, end }: EventTimeRange, day: string): EventTimeRange | undefined {
  if (day < dayOf(start) || day > dayOf(end)) return undefined;
  return {
    start: day === dayOf(start) ? start : timeOn(day, 0),
    end: day === dayOf(end) ? end : timeOn(day, LAST_MINUTE),
  };
}

/**
 * Whether the range overlaps an event on any of its days. An event that only touches the range's start or end is no
 * conflict.
 */
export function hasConflict(range: EventTimeRange, eventsByDate: EventsByDate): boolean {
  const last = dayNumberOf(dayOf(range.end));
  for (let number = dayNumberOf(dayOf(range.start)); number <= last; number++) {
    if (eventsByDate[dayAt(number)]?.some(({ start, end }) => start < range.end && end > range.start)) return true;
  }
  return false;
}

function gripsOn(range: EventTimeRange, day: string, isEditing: boolean): Grip[] {
  if (!isMultiDay(range)) return ['move', 'top', 'bottom'];
  if (isEditing && day === dayOf(range.start)) return ['move', 'top'];
  return isEditing && day === dayOf(range.end) ? ['bottom'] : [];
}

interface ChoiceLook extends Pick<Choice, 'title' | 'color' | 'timezone'> {
  isEditing: boolean;
}

/** Returns the block for the part of the range that falls on `day`, or `undefined` if no part does. */
export function choiceOn(range: EventTimeRange, day: string, { isEditing, ...look }: ChoiceLook): Choice | undefined {
  const part = partOn(range, day);
  return part && { ...look, range: part, grips: gripsOn(range, day, isEditing) };
}
