import { useContactsContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { mergeContactsFromContext, sortContactsByName } from '@/services/contacts';

/** The followed contacts and the address book as one list, by name. Searching and filtering it need not sort again. */
export function useSortedContacts(): ContactRecord[] {
  const { serverData, phoneContacts } = useContactsContext();
  return sortContactsByName(mergeContactsFromContext(serverData, phoneContacts));
}
