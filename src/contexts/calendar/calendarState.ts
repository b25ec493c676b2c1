import type { CalendarCategory, CategoryCalendarMap, EventForm } from '@/core/records/calendarEvent';
import type { TimezoneInfo } from '@/core/records/timezone';
import type { LanguageFile } from '@/locales';
import { type CalendarAPI, type CalendarPermissionStatus, toDayText } from '@/services/calendar';
import type { ModalManagerContextValue } from '../ModalManagerContext';

export interface CalendarState {
  permissionStatus: CalendarPermissionStatus;
  isAuthorized: boolean;
  /** True from the launch until the permission has been checked and, if it is granted, the first sync has run. */
  loading: boolean;
  /** The day that the calendar screens show, "YYYY-MM-DD". */
  currentDate: string;
  currentCategory: CalendarCategory | null;
  tavorinCalendars: CategoryCalendarMap;

  isEventFormVisible: boolean;
  /** Kept after the form has closed, because its sheet still shows it while sliding away. */
  initialEventForm: EventForm | null;
  isEditing: boolean;
  /** Goes up each time the form opens, so that a save that began earlier doesn't close the new form. */
  showing: number;
  /** The value of `showing` for the form that is being saved. */
  savedShowing: number | null;
}

/** The part of the state that is reset when the user signs out: the day shown, the filter and the form. */
export const nothingPersonal = (): Omit<CalendarState, keyof typeof atLaunch> => ({
  currentDate: toDayText(),
  currentCategory: null,
  isEventFormVisible: false,
  initialEventForm: null,
  isEditing: false,
});

const atLaunch = {
  permissionStatus: 'undetermined',
  isAuthorized: false,
  loading: true,
  tavorinCalendars: {},
  showing: 0,
  savedShowing: null,
} as const;

export const initialState = (): CalendarState => ({ ...atLaunch, ...nothingPersonal() });

/** Values of other contexts, which the calendar's operations read at the moment they run. */
export interface Surroundings {
  t: LanguageFile;
  theme: 'light' | 'dark';
  timezoneInfo: TimezoneInfo;
  showEventViewer: ModalManagerContextValue['showEventViewer'];
}

export interface Environment {
  get: () => CalendarState;
  set: (changes: Partial<CalendarState>) => void;
  surroundings: () => Surroundings;
  calendarAPI: CalendarAPI;
  /** To be called after anything that may have changed events or created a calendar. */
  announceChange: () => Promise<void>;
}
