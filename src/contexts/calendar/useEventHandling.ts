import { showMessage } from '@/core/messages';
import { navigate, watchFront } from '@/core/navigation';
import type { CalendarEventItem, EventForm } from '@/core/records/calendarEvent';
import { useLatestRequest } from '@/core/requests';
import { type EventContact, itemOfCopy, toContactId, toEventRecord } from '@/services/calendar';
import { getContactDetail } from '@/services/contacts';
import { useLanguageContext } from '../LanguageContext';
import { useCalendarContext } from './CalendarContext';

/** What a press on an event does. On a contact's page (`item`), an edited event has to keep a contact. */
export function useEventHandling({ item }: { item?: EventContact | null } = {}) {
  const { viewEvent, editEvent, handleEventDeletion, tavorinCalendars } = useCalendarContext();
  const { t } = useLanguageContext();
  const lookUp = useLatestRequest();
  const requireContactAssociation = Boolean(item?.Id);

  function handleGoToProfile(contactId: number) {
    const isInFront = watchFront();
    const sayNotFound = () => showMessage({ message: t.locale.navigation_failed, type: 'danger' });
    void lookUp.run((signal) => getContactDetail(contactId, signal), {
      onAnswer(contact) {
        if (!contact) sayNotFound();
        else if (isInFront()) navigate('ContactDetail', { item: contact });
      },
      onError(error) {
        console.error('Error navigating to contact profile:', error);
        sayNotFound();
      },
    });
  }

  function handleEventPress(event: CalendarEventItem) {
    const onGoToProfile = toContactId(event.contactId) ? handleGoToProfile : undefined;
    viewEvent(event, { requireContactAssociation, onGoToProfile });
  }

  const handleEditEvent = (event: CalendarEventItem) => editEvent(event, { requireContactAssociation });

  /** Asks the user first, and answers whether the event was removed. */
  const handleDeleteEvent = (event?: CalendarEventItem | null) => handleEventDeletion(event?.id);

  /** Shows the event that a form has just saved. */
  function handleNewEventSuccess({ eventId, eventForm }: { eventId: string; eventForm: EventForm }) {
    handleEventPress(itemOfCopy({ ...toEventRecord(eventForm), eventId }, tavorinCalendars));
  }

  return { handleEventPress, handleEditEvent, handleDeleteEvent, handleNewEventSuccess };
}
