import {
  DataProvider,
  LanguageProvider,
  MapProvider,
  NotificationProvider,
  ScrollProvider,
  SearchProvider,
  SocketProvider,
  SplitScreenPreferenceProvider,
  ThemeProvider,
  UserProvider,
} from '@/contexts';
import { nestProviders } from './nestProviders';

/** The contexts that live as long as the app. */
export const MasterProvider = nestProviders([
  ThemeProvider,
  LanguageProvider,
  SplitScreenPreferenceProvider,
  DataProvider,
  UserProvider,
  MapProvider,
  SearchProvider,
  SocketProvider,
  NotificationProvider,
  ScrollProvider,
]);
