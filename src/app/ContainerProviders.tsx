import { CalendarProvider, ConsultancyRequestsProvider, ContactsProvider, ModalManagerProvider } from '@/contexts';
import { nestProviders } from './nestProviders';

/** The contexts that live as long as the navigation container. */
// biome-ignore format: one provider to a line
export const ContainerProviders = nestProviders([
  ContactsProvider,
  ModalManagerProvider,
  CalendarProvider,
  ConsultancyRequestsProvider,
]);
