import { useEffect, useState } from 'react';
import { useCalendarContext } from './CalendarContext';

/** The app's calendars, one for each category, and the id of the calendar to which a screen limits its events. */
export function useCalendarManagement() {
  const { tavorinCalendars, discoverTavorinCalendars, getCalendarIdForCategory } = useCalendarContext();
  const [selectedCalendarId, setSelectedCalendarId] = useState<string | null>(null);

  useEffect(() => {
    void discoverTavorinCalendars();
  }, [discoverTavorinCalendars]);

  return { tavorinCalendars, selectedCalendarId, setSelectedCalendarId, getCalendarIdForCategory };
}
