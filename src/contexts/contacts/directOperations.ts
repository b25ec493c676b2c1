import type { ContactRecord } from '@/core/records/contact';
import { type ContactOperationResult, getContactDetail, isSamePerson } from '@/services/contacts';
import type { Book } from './book';
import type { Environment } from './contactsState';

const NO_SERVICE: ContactOperationResult = { success: false, error: 'ContactService not initialized' };
const NOT_READ: ContactOperationResult = { success: false, error: 'The followed contacts have not been read' };
const NOT_FOUND: ContactOperationResult = { success: false, error: 'Contact not found' };

/** Changes of the held lists that send nothing, and calls of the service that neither ask nor tell the user. */
export function createDirectOperations({ get, set }: Environment, currentBook: () => Book | undefined) {
  function updatePhoneContact(contact: ContactRecord) {
    const updated = (held: ContactRecord) => (isSamePerson(held, contact) ? { ...held, ...contact } : held);
    set({ phoneContacts: get().phoneContacts.map(updated) });
  }

  return {
    updateContactInServerData: (id: number, fields: Partial<ContactRecord>) =>
      set({ serverData: get().serverData.map((held) => (held.Id === id ? { ...held, ...fields } : held)) }),

    updatePhoneContact,

    addPhoneContact(contact: ContactRecord) {
      if (get().phoneContacts.some((held) => isSamePerson(held, contact))) updatePhoneContact(contact);
      else set({ phoneContacts: [...get().phoneContacts, contact] });
    },

    removePhoneContact: (contact: ContactRecord) =>
      set({ phoneContacts: get().phoneContacts.filter((held) => !isSamePerson(held, contact)) }),

    async serviceCreateContact(form: ContactRecord) {
      const book = currentBook();
      if (!book) return NO_SERVICE;
      return (await book.knowsFollowed()) ? book.service.createContact(form) : NOT_READ;
    },

    /** Only what differs from `original` is written to the address book. */
    serviceUpdateContact: async (contact: ContactRecord, original: ContactRecord) =>
      currentBook()?.service.updateContact(contact, original) ?? NO_SERVICE,

    async serviceDeleteContact(contactId: number, deleteOnServer: boolean, recordId?: string) {
      const book = currentBook();
      if (!book) return NO_SERVICE;
      const contact =
        get().serverData.find(({ Id }) => Id === contactId) ??
        get().phoneContacts.find(({ RecordId }) => RecordId === recordId);
      return contact ? book.service.deleteContact(contact, deleteOnServer, recordId) : NOT_FOUND;
    },

    serviceFindDuplicateContacts: (contact: ContactRecord, contacts: readonly ContactRecord[]) =>
      currentBook()?.service.findDuplicateContacts(contact, contacts) ?? [],

    /** A contact that the list lacks is asked for. Null when that fails. */
    async serviceGetContactDetail(contactId: number): Promise<ContactRecord | null> {
      if (!currentBook()) return null;
      return get().serverData.find(({ Id }) => Id === contactId) ?? getContactDetail(contactId).catch(() => null);
    },
  };
}
