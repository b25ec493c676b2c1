import { useEffect, useState } from 'react';
import { useCalendarContext } from './CalendarContext';

/** The app's category calendars, and the one that a screen shows alone. */
export function useCalendarManagement() {
  const { tavorinCalendars, discoverTavorinCalendars, getCalendarIdForCategory } = useCalendarContext();
  const [selectedCalendarId, setSelectedCalendarId] = useState<string | null>(null);

  useEffect(() => {
    void discoverTavorinCalendars();
  }, [discoverTavorinCalendars]);

  return { tavorinCalendars, selectedCalendarId, setSelectedCalendarId, getCalendarIdForCategory };
}
