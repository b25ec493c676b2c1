import { useState } from 'react';
import { useCalendarContext, useContactsContext, useLanguageContext } from '@/contexts';
import type { EventForm } from '@/core/records/calendarEvent';
import { useRequest } from '@/core/requests';
import { getContactDetail } from '@/services/contacts';
import { type EventDraft, openDraft, withReadContact } from './eventDraft';

/** What the user enters in the form, from its opening to its closing. */
export function useEventDraft(initial: EventForm) {
  const { t } = useLanguageContext();
  const { isEventFormVisible, isEditing, currentCategory } = useCalendarContext();
  const { serverData } = useContactsContext();
  const { contactId = 0 } = initial;
  const [known] = useState(() => serverData.find(({ Id }) => Id === contactId));
  const [draft, setDraft] = useState(() => {
    const opened = openDraft(initial, { isEditing, currentCategory, t });
    return known ? withReadContact(opened, known, t) : opened;
  });

  // Reads a contact that the app doesn't hold. If this fails, the contact's field stays empty, but the event keeps its
  // link to the contact.
  useRequest((signal) => getContactDetail(contactId, signal), {
    key: contactId,
    enabled: isEventFormVisible && contactId > 0 && !known,
    onSuccess: (contact) => setDraft((current) => withReadContact(current, contact, t)),
    onError: () => {},
  });

  const change = (changes: Partial<EventDraft>) => setDraft((current) => ({ ...current, ...changes }));
  return { draft, update: setDraft, change };
}

export type DraftProps = ReturnType<typeof useEventDraft>;
