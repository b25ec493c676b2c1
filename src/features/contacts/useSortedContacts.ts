import { useContactsContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { sortedBook } from '@/services/contacts';

/**
 * The followed contacts and the address book as one list, sorted by name, so searching and filtering it need not sort
 * again. It is empty until the followed contacts are known: without them, everybody would look unfollowed.
 */
export function useSortedContacts(): ContactRecord[] {
  const { serverData, isServerDataKnown, phoneContacts } = useContactsContext();
  return isServerDataKnown ? sortedBook(serverData, phoneContacts) : [];
}

/** Whether the contacts are loading or could not be loaded, and a function that loads both lists again. */
export function useBookRead() {
  const { isServerDataKnown, serverDataLoading, serverDataFailed } = useContactsContext();
  const { phoneContacts, phoneContactsLoading, phoneContactsFailed } = useContactsContext();
  const { refreshServerContacts, refreshPhoneContacts } = useContactsContext();
  return {
    /** True only while the contacts load for the first time. During a later load, the old contacts stay in use. */
    isLoading: (serverDataLoading && !isServerDataKnown) || (phoneContactsLoading && phoneContacts.length === 0),
    hasFailed: serverDataFailed || phoneContactsFailed,
    reload: () => Promise.all([refreshServerContacts(), refreshPhoneContacts()]),
  };
}
