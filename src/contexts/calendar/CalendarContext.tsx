/*
 * Connects the calendar store to React: it feeds the store language, theme, time zone and the
 * event viewer, and offers it to the screens below. Effects then drive it: the launch, a new day,
 * a return to the foreground, and presses on reminders. They run in the order written, so the
 * reminder texts are set before the launch begins its sync.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { onForeground, useToday } from '@/core/device';
import { useStableHandler } from '@/core/requests';
import { initializeNotificationSystem, updateNotificationConfig } from '@/services/calendar/reminders';
import { createStoreContext, useStore } from '../createStoreContext';
import { useLanguageContext } from '../LanguageContext';
import { useModalManagerContext } from '../ModalManagerContext';
import { useThemeContext } from '../ThemeContext';
import { useTimezoneContext } from '../TimezoneContext';
import { useOnSignOut } from '../useOnSignOut';
import { nothingPersonal } from './calendarState';
import { type CalendarContextValue, createCalendarStore } from './calendarStore';

const [CalendarContext, useCalendarContext] = createStoreContext<CalendarContextValue>(
  'useCalendarContext',
  'CalendarProvider',
);

export { useCalendarContext };

/** Holds the agenda's state, and what the event form shows. `app/AppModals` draws the form. */
export function CalendarProvider({ children }: PropsWithChildren) {
  const { t } = useLanguageContext();
  const { theme } = useThemeContext();
  const { timezoneInfo } = useTimezoneContext();
  const { showEventViewer } = useModalManagerContext();
  const surroundings = useStableHandler(() => ({ t, theme, timezoneInfo, showEventViewer }));
  // The initializer runs only on the first render, so the store and its functions keep their
  // identity and the effects below don't restart at each render.
  const [{ store, start, followComeback, followToday, handleNotificationEventPress }] = useState(() =>
    createCalendarStore(surroundings),
  );
  const { isAuthorized, calendarAPI } = useStore(store);

  // Until this has run, the texts of the reminders are in English.
  useEffect(() => updateNotificationConfig({ t, timezoneInfo }), [t, timezoneInfo]);

  useEffect(() => {
    void start();
  }, [start]);

  const today = useToday();
  useEffect(() => followToday(today), [followToday, today]);

  useEffect(() => onForeground(() => void followComeback()), [followComeback]);

  // A press opens the event viewer with the time zone, so presses are taken only once that has
  // loaded.
  const takesPresses = isAuthorized && !timezoneInfo.isLoading;
  useEffect(() => {
    if (takesPresses) return initializeNotificationSystem({ calendarAPI, onEventPress: handleNotificationEventPress });
  }, [takesPresses, calendarAPI, handleNotificationEventPress]);

  // The permission and the known calendars are not among these values, so they outlast a sign-out.
  useOnSignOut(() => store.set(nothingPersonal()));

  return <CalendarContext value={store}>{children}</CalendarContext>;
}
