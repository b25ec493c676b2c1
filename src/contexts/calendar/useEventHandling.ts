import type { CalendarEventItem, EventForm } from '@/core/records/calendarEvent';
import { type EventContact, itemOfCopy, toEventRecord } from '@/services/calendar';
import { useCalendarContext } from './CalendarContext';

/**
 * Returns functions that show, edit and delete calendar events. On a contact's page (`item`), an event can't be saved
 * without a contact.
 */
export function useEventHandling({ item }: { item?: EventContact | null } = {}) {
  const { viewEvent, editEvent, handleEventDeletion, tavorinCalendars } = useCalendarContext();
  const requireContactAssociation = Boolean(item?.Id);

  const handleEventPress = (event: CalendarEventItem) => viewEvent(event, { requireContactAssociation });
  const handleEditEvent = (event: CalendarEventItem) => editEvent(event, { requireContactAssociation });

  /** Asks the user first, and returns whether the event was removed. */
  const handleDeleteEvent = (event?: CalendarEventItem | null) => handleEventDeletion(event?.id);

  /** Shows the event that a form has just saved. */
  function handleNewEventSuccess({ eventId, eventForm }: { eventId: string; eventForm: EventForm }) {
    handleEventPress(itemOfCopy({ ...toEventRecord(eventForm), eventId }, tavorinCalendars));
  }

  return { handleEventPress, handleEditEvent, handleDeleteEvent, handleNewEventSuccess };
}
