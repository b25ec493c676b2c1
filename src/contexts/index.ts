export { CalendarProvider, useCalendarContext } from './calendar/CalendarContext';
export type { CalendarMode, DayEvent, DayMarks, EventsByDate, MarkedDates } from './calendar/days';
export { useCalendarEvents } from './calendar/useCalendarEvents';
export { useCalendarManagement } from './calendar/useCalendarManagement';
export { useEventHandling } from './calendar/useEventHandling';
export { ConsultancyRequestsProvider, useConsultancyRequestsContext } from './consultancy/ConsultancyRequestsContext';
export { isUnresolved } from './consultancy/requestSummary';
export { ContactsProvider, useContactsContext } from './contacts/ContactsContext';
export type { PermissionRequestState } from './contacts/contactsState';
export { createRequiredContext } from './createRequiredContext';
export { createStore, type Store } from './createStore';
export { useStore } from './createStoreContext';
export { DataProvider, useDataContext } from './DataContext';
export { FavoritesProvider, useFavoritesContext } from './favorites/FavoritesContext';
export { LanguageProvider, useLanguageContext } from './LanguageContext';
export {
  ModalManagerProvider,
  type SellerLeadRequest,
  type SupportType,
  useModalManagerContext,
} from './ModalManagerContext';
export { showCountryOfDevice } from './map/deviceCountry';
export {
  MapProvider,
  useIsPlaceAwaited,
  useMapContext,
  useMapNavigation,
  useMapReader,
} from './map/MapContext';
export type { MapNavigation } from './map/mapNavigation';
export { isSamePlace } from './map/mapStore';
export type { MarkerGroup, MarkerGroupName, MarkerItems, MarkerRecord } from './map/markers';
export { useMapTrip } from './map/useMapTrip';
export { useNamedPoint } from './map/useNamedPoint';
export { markReadOnServer } from './notifications/api';
export { NotificationProvider, useNotificationContext } from './notifications/NotificationContext';
export type { NotificationTab } from './notifications/notificationState';
export { type ScrollAnimationValues, type ScrollDirection, ScrollProvider, useScrollContext } from './ScrollContext';
export { type SearchOrigin, SearchProvider, type SearchType, useSearchContext } from './SearchContext';
export { SocketProvider } from './SocketContext';
export {
  SplitScreenLayoutProvider,
  type SplitScreenLayoutValue,
  type SplitScreenMode,
  SplitScreenPreferenceProvider,
  unsplitLayout,
  useSplitScreenContext,
  useSplitScreenLayout,
  useSplitScreenPreference,
} from './SplitScreenContext';
export { type ThemeMenu, ThemeProvider, useThemeContext } from './ThemeContext';
export { TimezoneProvider, useTimezoneContext } from './TimezoneContext';
export { useComebackRead } from './useComebackRead';
export { useOnSignOut } from './useOnSignOut';
export { usePriceText } from './usePriceText';
export type { SavedFields } from './user/recordOwner';
export { UserProvider, useUserContext } from './user/UserContext';
export { useLocateDevice } from './user/useLocateDevice';
export type { UserEdits } from './user/userEdits';
export { useValuationsRevision } from './useValuationsRevision';
