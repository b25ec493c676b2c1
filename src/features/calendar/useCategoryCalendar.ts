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

  // A new event takes the chosen category too. So the choice is cleared on a screen that does not show the filters.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && !hasFilters) setCurrentCategory(null);
  }, [isFocused, hasFilters, setCurrentCategory]);

  return selectedCalendarId;
}
