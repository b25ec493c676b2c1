import dayjs from 'dayjs';
import type { CalendarEventItem } from '@/core/records/calendarEvent';
import { toDayText } from '@/services/calendar';

const MOST_DOTS = 3;

export type CalendarMode = 'agenda' | 'calendar' | 'simple';

/** An event, or one day's part of an event that lasts several days. `start` and `end` are then those of the part. */
export interface DayEvent extends CalendarEventItem {
  isPartOfMultiDayEvent?: boolean;
  isFirstDay?: boolean;
  isLastDay?: boolean;
}

/** The events of each day, by "YYYY-MM-DD". */
export type EventsByDate = Readonly<Record<string, readonly DayEvent[]>>;

export interface DayMarks {
  selected?: boolean;
  dots?: { key: string; color: string }[];
  /** Shown in place of the dots on a day with more than three events. */
  eventCount?: number;
}

export type MarkedDates = Readonly<Record<string, DayMarks>>;

/** The range of events that a screen loads when it shows `day`. */
export function rangeAround(day: string, mode: CalendarMode): [from: Date, to: Date] {
  const shown = dayjs(day);
  return mode === 'simple'
    ? // This mode shows a strip of one week, which may begin in the month before.
      [shown.startOf('month').subtract(1, 'week').toDate(), shown.add(1, 'month').endOf('month').toDate()]
    : [shown.subtract(3, 'month').startOf('day').toDate(), shown.add(3, 'month').endOf('day').toDate()];
}

function piecesOf(event: CalendarEventItem): [day: string, piece: DayEvent][] {
  const [firstDay, lastDay] = [toDayText(event.start), toDayText(event.end)];
  // Counts the days in UTC, where every day has 24 hours.
  const laterDays = (Date.parse(lastDay) - Date.parse(firstDay)) / 86_400_000;
  if (!(laterDays > 0)) return [[firstDay, event]];

  return Array.from({ length: laterDays + 1 }, (_, i) => {
    const day = toDayText(dayjs(firstDay).add(i, 'day'));
    const [isFirstDay, isLastDay] = [i === 0, i === laterDays];
    const start = isFirstDay ? event.start : `${day}T00:00:00`;
    const end = isLastDay ? event.end : `${day}T23:59:59`;
    return [day, { ...event, start, end, isPartOfMultiDayEvent: true, isFirstDay, isLastDay }];
  });
}

export function fileByDay(events: readonly CalendarEventItem[]): EventsByDate {
  const byDay: Record<string, DayEvent[]> = {};
  for (const [day, piece] of events.flatMap(piecesOf)) {
    byDay[day] ??= [];
    byDay[day].push(piece);
  }
  return byDay;
}

function marksOf(events: readonly DayEvent[], keyOf: (index: number) => string): DayMarks {
  if (events.length > MOST_DOTS) return { eventCount: events.length };
  return events.length > 0 ? { dots: events.map(({ color }, i) => ({ key: keyOf(i), color })) } : {};
}

export function markDays(eventsByDate: EventsByDate, currentDay: string): MarkedDates {
  const marks = Object.entries(eventsByDate).map(([day, events]) => [day, marksOf(events, (i) => `event-${i}-${day}`)]);
  const current = marksOf(eventsByDate[currentDay] ?? [], (i) => `current-event-${i}`);
  return { ...Object.fromEntries(marks), [currentDay]: { selected: true, ...current } };
}
