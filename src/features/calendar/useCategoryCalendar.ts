import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { type CalendarMode, useCalendarContext, useCalendarManagement } from '@/contexts';

/** The device calendar of the chosen category, or null for all of them. Only the mode with the filters has a choice. */
export function useCategoryCalendar(mode: CalendarMode): string | null {
  const { currentCategory, setCurrentCategory } = useCalendarContext();
  const { tavorinCalendars, selectedCalendarId, setSelectedCalendarId, getCalendarIdForCategory } =
    useCalendarManagement();
  const hasFilters = mode === 'calendar';
  const category = hasFilters ? currentCategory : null;
  const knownId = category && tavorinCalendars[category];

  useEffect(() => {
    if (!category || knownId) return setSelectedCalendarId(knownId ?? null);

    let isCurrent = true;
    void getCalendarIdForCategory(category).then((id) => isCurrent && id && setSelectedCalendarId(id));
    return () => {
      isCurrent = false;
    };
  }, [category, knownId, getCalendarIdForCategory, setSelectedCalendarId]);

  // The category is also a new event's default, which must not come from a filter that is out of sight.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && !hasFilters) setCurrentCategory(null);
  }, [isFocused, hasFilters, setCurrentCategory]);

  return selectedCalendarId;
}
