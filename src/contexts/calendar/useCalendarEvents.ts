import { useEffect, useRef, useState } from 'react';
import { useLatestRequest, useStableHandler, useWrite } from '@/core/requests';
import { type CalendarAPI, type EventContact, toDayText } from '@/services/calendar';
import { useTimezoneContext } from '../TimezoneContext';
import { useCalendarContext } from './CalendarContext';
import { type CalendarMode, type EventsByDate, fileByDay, markDays, rangeAround } from './days';

const FETCH_GAP = 500;
const REFRESH_DELAY = 100;

interface EventQuery {
  currentDate: string;
  mode: CalendarMode;
  /** Only this calendar's events. */
  selectedCalendarId?: string | null;
  /** Only this contact's events. */
  item?: EventContact | null;
}

async function fetchAround(calendarAPI: CalendarAPI, { currentDate, mode, selectedCalendarId, item }: EventQuery) {
  const [from, to] = rangeAround(currentDate, mode);
  if (!item) {
    return calendarAPI.getEventsForDateRange(from.toISOString(), to.toISOString(), selectedCalendarId ?? undefined);
  }
  const events = await calendarAPI.getEventsForContact(item);
  return events.filter(({ start }) => new Date(start) >= from && new Date(start) <= to);
}

/** Loads the events around a day, and loads them again when the query or an event changes. */
export function useCalendarEvents(query: EventQuery) {
  const { currentDate, mode, selectedCalendarId, item } = query;
  const { calendarAPI, isAuthorized, triggerSync, subscribeToRefresh } = useCalendarContext();
  const [eventsByDate, setEventsByDate] = useState<EventsByDate>({});
  const pull = useWrite();
  const latest = useLatestRequest();
  const lastStart = useRef(0);

  /** Fetches the events. A fetch that comes too soon after the last one waits, and is dropped if a later one comes. */
  const fetchInTurn = useStableHandler((delay: number, day?: string) => {
    const rest = Math.min(FETCH_GAP, lastStart.current + FETCH_GAP - Date.now());
    const load = () => {
      lastStart.current = Date.now();
      return fetchAround(calendarAPI, { ...query, currentDate: day ?? currentDate });
    };
    return latest.run(load, {
      debounce: Math.max(delay, rest),
      onAnswer: (events) => setEventsByDate(fileByDay(events)),
      onError: (error) => console.error('Error fetching events:', error),
    });
  });

  // Events are shown in the device's time zone, so they are read again when it changes.
  const { deviceTimezone } = useTimezoneContext().timezoneInfo;
  useEffect(() => {
    if (isAuthorized) void fetchInTurn(0);
  }, [fetchInTurn, isAuthorized, deviceTimezone, currentDate, mode, selectedCalendarId, item?.Id, item?.RecordId]);

  useEffect(() => subscribeToRefresh(() => void fetchInTurn(REFRESH_DELAY)), [subscribeToRefresh, fetchInTurn]);

  return {
    eventsByDate,
    markedDates: markDays(eventsByDate, toDayText(currentDate)),
    isRefreshing: pull.isBusy,
    /** Fetches the events around `day`, by default `currentDate`. */
    fetchEvents: (day?: string) => fetchInTurn(0, day),
    /** Syncs with the device's calendars, then fetches the events. */
    handleRefresh: () =>
      pull.run(() => triggerSync().finally(() => fetchInTurn(0)), { logLine: 'Error refreshing events:' }),
  };
}
