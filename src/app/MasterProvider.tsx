import {
  DataProvider,
  FavoritesProvider,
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
  FavoritesProvider,
  MapProvider,
  SearchProvider,
  SocketProvider,
  NotificationProvider,
  ScrollProvider,
]);
