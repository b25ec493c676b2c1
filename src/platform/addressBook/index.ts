import { Contact, ContactField, type PartialContactDetails } from 'expo-contacts';
import type { AddressBook, DeviceContact, ValueEdit } from './interface';

const FIELDS = [
  ContactField.GIVEN_NAME,
  ContactField.FAMILY_NAME,
  ContactField.FULL_NAME,
  ContactField.COMPANY,
  ContactField.PHONES,
  ContactField.EMAILS,
] as const;

function entryOf(details: PartialContactDetails<typeof FIELDS>): DeviceContact {
  const { id, givenName, familyName, fullName, company, phones, emails } = details;
  return {
    recordID: id,
    givenName: givenName || (familyName ? '' : undefined),
    familyName: familyName ?? undefined,
    displayName: fullName || company || undefined,
    phoneNumbers: (phones ?? []).map(({ id, label, number }) => ({ id, label, number: number ?? '' })),
    emailAddresses: (emails ?? []).map(({ id, label, address }) => ({ id, label, email: address ?? '' })),
  };
}

const isNotFound = (error: unknown) =>
  error instanceof Error && 'code' in error && error.code === 'ERR_CONTACT_NOT_FOUND';

interface ValueList<Row> {
  read(): Promise<Row[]>;
  add(label: string, value: string): Promise<unknown>;
  change(row: Row, value: string): Promise<void>;
  remove(row: Row): Promise<void>;
}

/** Edits a list of values one by one: the library's `patch` and `update` drop every row that a list leaves out. */
async function applyEdits<Row extends { id: string }>(edits: ValueEdit[], list: ValueList<Row>) {
  const rows = edits.length > 0 ? await list.read() : [];
  for (const edit of edits) {
    if (edit.kind === 'add') {
      await list.add(edit.label, edit.value);
      continue;
    }
    const row = rows.find(({ id }) => id === edit.id);
    if (!row) throw new Error('The entry has changed in the meantime.');
    await (edit.kind === 'change' ? list.change(row, edit.value) : list.remove(row));
  }
}

export const addressBook: AddressBook = {
  getAll: async () => (await Contact.getAllDetails(FIELDS)).map(entryOf),
  async getById(recordID) {
    const contact = new Contact(recordID);
    try {
      const details = await contact.getDetails(FIELDS);
      // If Android has merged an entry from several accounts, the details hold the contact's name in the last account,
      // but `addressBook.update` changes the name in the first. These two calls read the name in the first account.
      const [givenName, familyName] = await Promise.all([contact.getGivenName(), contact.getFamilyName()]);
      return entryOf({ ...details, givenName, familyName });
    } catch (error) {
      if (isNotFound(error)) return null;
      throw error;
    }
  },
  async add({ givenName, familyName, phoneNumbers, emailAddresses }) {
    const emails = emailAddresses.map(({ label, email }) => ({ label, address: email }));
    return (await Contact.create({ givenName, familyName, phones: phoneNumbers, emails })).id;
  },
  async update(recordID, { givenName, familyName, phoneNumbers, emailAddresses }) {
    const contact = new Contact(recordID);
    if (givenName !== undefined) await contact.setGivenName(givenName);
    if (familyName !== undefined) await contact.setFamilyName(familyName);
    await applyEdits(phoneNumbers, {
      read: () => contact.getPhones(),
      add: (label, number) => contact.addPhone({ label, number }),
      change: (row, number) => contact.updatePhone({ ...row, number }),
      remove: (row) => contact.deletePhone(row),
    });
    await applyEdits(emailAddresses, {
      read: () => contact.getEmails(),
      add: (label, address) => contact.addEmail({ label, address }),
      change: (row, address) => contact.updateEmail({ ...row, address }),
      remove: (row) => contact.deleteEmail(row),
    });
  },
  remove: (recordID) => new Contact(recordID).delete(),
};
