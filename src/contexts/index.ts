export { LanguageProvider, useLanguageContext } from './LanguageContext';
export {
  type EventViewerHandlers,
  ModalManagerProvider,
  type SupportType,
  useModalManagerContext,
} from './ModalManagerContext';
export { type ScrollAnimationValues, type ScrollDirection, ScrollProvider, useScrollContext } from './ScrollContext';
export { SocketProvider, useSocketContext } from './SocketContext';
export { type ThemeMenu, ThemeProvider, useThemeContext } from './ThemeContext';
export { TimezoneProvider, useTimezoneContext } from './TimezoneContext';
export { useOnSignOut } from './useOnSignOut';
