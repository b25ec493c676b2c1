import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { type CalendarMode, useCalendarContext, useCalendarManagement } from '@/contexts';

/**
 * Returns the id of the device calendar for the category that the user has chosen in the filters. Returns null if the
 * user has chosen no category, and in a mode without filters.
 */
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

  // If the form of a new event is opened without a category, it takes the one that is chosen in the filters. On a
  // screen without filters the user could not see that choice, so it is cleared.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && !hasFilters) setCurrentCategory(null);
  }, [isFocused, hasFilters, setCurrentCategory]);

  return selectedCalendarId;
}
