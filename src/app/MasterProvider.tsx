import {
  DataProvider,
  FavoritesProvider,
  MapProvider,
  NotificationProvider,
  ScrollProvider,
  SearchProvider,
  SocketProvider,
  SplitScreenPreferenceProvider,
  UserProvider,
} from '@/contexts';
import { nestProviders } from './nestProviders';

/** The contexts that live as long as the app, except theme and language, which the error text of the root needs too. */
export const MasterProvider = nestProviders([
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
