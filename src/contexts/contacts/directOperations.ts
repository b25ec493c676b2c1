import type { ContactRecord } from '@/core/records/contact';
import { type ContactChanges, type ContactOperationResult, isSamePerson, NOTE_SEPARATOR } from '@/services/contacts';
import { contactsWithUnsentNote, releaseNote, takeUnsentNote } from '@/services/unsentNotes';
import type { Book } from './book';
import type { ContactDraft, Environment } from './contactsState';

const NO_SERVICE: ContactOperationResult = { success: false, error: 'ContactService not initialized' };
const NOT_READ: ContactOperationResult = { success: false, error: 'The followed contacts have not been read' };
const NOT_FOUND: ContactOperationResult = { success: false, error: 'Contact not found' };

/** Functions that ask the user nothing. They change the lists and drafts in the state, or call `ContactService`. */
export function createDirectOperations({ get, set }: Environment, currentBook: () => Book | undefined) {
  function updatePhoneContact(contact: ContactRecord) {
    const updated = (held: ContactRecord) => (isSamePerson(held, contact) ? { ...held, ...contact } : held);
    set({ phoneContacts: get().phoneContacts.map(updated) });
  }

  /** Changes a contact's unsaved fields. A field that is set to `undefined` no longer counts as unsaved. */
  function changeContactDraft(id: number, change: (draft: ContactDraft) => ContactDraft) {
    const { contactDrafts } = get();
    const before = contactDrafts[id] ?? {};
    const draft = { ...before, ...change(before) };
    set({ contactDrafts: { ...contactDrafts, [id]: draft } });
    if (before.Note !== undefined && draft.Note === undefined) releaseNote(`contact ${id}`);
  }

  /**
   * Restores a note that an earlier run of the app could not save. Text that the user has typed in this run is left as
   * it is. `createNoteMerge` merges it with the service's note when it is saved: only that function knows what this
   * device has saved before.
   */
  const restoreNote = ({ Id, Note: latest }: ContactRecord) =>
    changeContactDraft(Id, ({ Note, noteBase }) => {
      if (Note !== undefined && Note !== latest) return {};
      const unsent = takeUnsentNote(`contact ${Id}`, latest, NOTE_SEPARATOR, Note);
      return { Note: unsent, noteBase: unsent === Note ? noteBase : latest };
    });

  /**
   * Runs after the first read of the followed contacts, and again when the network or the app is back. The user has not
   * asked for it, so it shows nothing. If they sign out, it stops, and the remaining notes stay on the device until
   * they sign in again.
   */
  async function sendUnsentNotes() {
    const book = currentBook();
    for (const id of contactsWithUnsentNote()) {
      const contact = get().serverData.find(({ Id }) => Id === id);
      if (!book || !contact) continue;
      restoreNote(contact);
      const { Note: text, noteBase = contact.Note } = get().contactDrafts[id] ?? {};
      if (text === undefined) continue;
      const opened = { ...contact, Note: noteBase };
      const { success } = await book.service.updateContact(opened, { Note: text }, { silent: true });
      if (book !== currentBook()) return;
      if (success) changeContactDraft(id, ({ Note }) => ({ Note: Note === text ? undefined : Note, noteBase: text }));
    }
  }

  /** Reads a followed contact from the service. Returns null if that fails. */
  const fetchContactDetail = async (contactId: number) => (await currentBook()?.service.readContact(contactId)) ?? null;

  return {
    changeContactDraft,

    restoreNote,
    sendUnsentNotes,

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
      return (await book.refreshServerContacts()) ? book.service.createContact(form) : NOT_READ;
    },

    serviceUpdateContact: async (opened: ContactRecord, changes: ContactChanges) =>
      currentBook()?.service.updateContact(opened, changes) ?? NO_SERVICE,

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

    fetchContactDetail,
    serviceGetContactDetail: fetchContactDetail,

    /** Tells the service which entry of this device's address book belongs to a followed contact. */
    syncContactRecordId: async (contactId: number, recordId: string) =>
      (await currentBook()?.service.syncContactRecordId(contactId, recordId))?.success ?? false,
  };
}
