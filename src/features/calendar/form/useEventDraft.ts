import { useState } from 'react';
import { useCalendarContext, useLanguageContext } from '@/contexts';
import type { EventForm } from '@/core/records/calendarEvent';
import { useRequest } from '@/core/requests';
import { getContactDetail } from '@/services/contacts';
import { type EventDraft, openDraft, withReadContact } from './eventDraft';

/** What the user enters in the form, from its opening to its closing. */
export function useEventDraft(initial: EventForm) {
  const { t } = useLanguageContext();
  const { isEventFormVisible, isEditing, currentCategory } = useCalendarContext();
  const [draft, setDraft] = useState(() => openDraft(initial, { isEditing, currentCategory, t }));

  // If this request fails, the contact's field stays empty, but the event keeps its link to the contact.
  const { contactId = 0 } = initial;
  useRequest((signal) => getContactDetail(contactId, signal), {
    key: contactId,
    enabled: isEventFormVisible && contactId > 0,
    onSuccess: (contact) => setDraft((current) => withReadContact(current, contact, t)),
    onError: () => {},
  });

  const change = (changes: Partial<EventDraft>) => setDraft((current) => ({ ...current, ...changes }));
  return { draft, update: setDraft, change };
}

export type DraftProps = ReturnType<typeof useEventDraft>;
