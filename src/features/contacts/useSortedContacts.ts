import { useContactsContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { sortedBook } from '@/services/contacts';

/**
 * The followed contacts and the address book as one list, by name. Searching and filtering it need not sort again.
 * It is empty until the followed contacts are known, or they would all look unfollowed.
 */
export function useSortedContacts(): ContactRecord[] {
  const { serverData, isServerDataKnown, phoneContacts } = useContactsContext();
  return isServerDataKnown ? sortedBook(serverData, phoneContacts) : [];
}

/** How far the book has been read, and the way to read both halves again. */
export function useBookRead() {
  const { isServerDataKnown, serverDataLoading, serverDataFailed } = useContactsContext();
  const { phoneContacts, phoneContactsLoading, phoneContactsFailed } = useContactsContext();
  const { refreshServerContacts, refreshPhoneContacts } = useContactsContext();
  return {
    /** For the first time. What is held stays in use while it is read again, before each follow for instance. */
    isLoading: (serverDataLoading && !isServerDataKnown) || (phoneContactsLoading && phoneContacts.length === 0),
    hasFailed: serverDataFailed || phoneContactsFailed,
    reload: () => Promise.all([refreshServerContacts(), refreshPhoneContacts()]),
  };
}
