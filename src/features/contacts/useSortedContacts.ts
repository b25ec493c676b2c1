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

/** Whether either half of the book could not be read, and the way to read both again. */
export function useBookRead() {
  const { serverDataFailed, phoneContactsFailed, refreshServerContacts, refreshPhoneContacts } = useContactsContext();
  return {
    hasFailed: serverDataFailed || phoneContactsFailed,
    reload: () => Promise.all([refreshServerContacts(), refreshPhoneContacts()]),
  };
}
