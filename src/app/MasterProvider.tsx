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

/**
 * The contexts that live as long as the app, except theme and language. Those two stand outside the root's error
 * boundary, because its error text needs them.
 */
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
