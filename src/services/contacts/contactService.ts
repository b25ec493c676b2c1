import type { ContactRecord } from '@/core/records/contact';
import { addressBook } from '@/platform/addressBook';
import { addContacts, deleteContacts, fetchFollowedContacts, putContact } from './api';
import {
  type ChunkedSyncResult,
  chunkArray,
  errorText,
  type FollowChanges,
  type SyncProgress,
  sendInChunks,
} from './chunkedSync';
import { contactOfEntry, entryEditFor, isEntryOf, newEntryOf } from './deviceEntries';
import { doContactsMatchByPhone, findContactMatches } from './matching';
import { contactKey, newContactRecord } from './records';

export type ContactOperationResult = { success: true; contact: ContactRecord } | { success: false; error: string };

export interface ContactServiceConfig {
  userId: string;
  /** Aborted when the user or the permission has gone. */
  signal: AbortSignal;
  /** The service has a new contact, a changed one, or one less. */
  onContactCreated(contact: ContactRecord): void;
  onContactUpdated(contact: ContactRecord): void;
  onContactDeleted(contactId: number): void;
  /** What was sent to be followed was not confirmed. The service may hold it all the same, now or in a moment. */
  onUnconfirmedFollow(): void;
  /** An entry of the address book was written. There is no contact if it has gone, or lacks a number. */
  onEntryChanged(recordId: string, contact: ContactRecord | undefined): void;
  /** The contact's entry was deleted outside the app or merged into another, if this phone ever had it. */
  onEntryMissing(recordId: string): void;
}

/** The writes, and what a refusal calls each. */
const writes = {
  createContact: 'Create',
  updateContact: 'Update',
  deleteContact: 'Delete',
  followPhoneContact: 'Follow',
  syncContactRecordId: 'Sync',
};

/** Reads and writes one user's contacts, on the service and in the address book. No operation throws or shows anything. */
export class ContactService {
  private readonly inFlight = new Set<string>();
  /** The entry of the last creation, until the service has accepted it. */
  private unaccepted?: { fields: string; recordId: string };

  constructor(private readonly config: ContactServiceConfig) {}

  /** Null when the read failed. */
  fetchServerContacts(): Promise<ContactRecord[] | null> {
    return fetchFollowedContacts(this.config.userId).catch((error) => this.handleError(error, 'fetchServerContacts'));
  }

  /** Null when the read failed. */
  fetchPhoneContacts(): Promise<ContactRecord[] | null> {
    const now = new Date().toISOString();
    return addressBook
      .getAll()
      .then((entries) => entries.flatMap((entry) => contactOfEntry(entry, this.config.userId, now) ?? []))
      .catch((error) => this.handleError(error, 'fetchPhoneContacts'));
  }

  /** The entry comes first and stays if the service refuses. If the address book refuses, the contact has no entry. */
  createContact(form: ContactRecord) {
    return this.write('createContact', 'new', async () => {
      const RecordId = await this.addEntry(form).catch((error) => {
        console.error('❌ ContactService: Phone save failed:', error);
        return undefined;
      });
      if (RecordId) await this.reportEntry(RecordId);
      const created = await this.follow({ ...form, RecordId, PropertyCount: 0, AlertCount: 0 });
      this.unaccepted = undefined;
      return created;
    });
  }

  /** Of the entry, only what differs between `original` and `contact` is written. Without one, only the service is. */
  updateContact(contact: ContactRecord, original: ContactRecord) {
    return this.write('updateContact', contactKey(contact), async () => {
      const entry = await this.entryOf(original, contact.RecordId);
      const edit = entry && entryEditFor(entry, original, contact);
      if (entry && edit) {
        await addressBook.update(entry.recordID, edit);
        await this.reportEntry(entry.recordID);
      }
      if (contact.Following && contact.Id > 0) return this.put(contact);
      if (!entry) throw new Error('The address book no longer has this contact.');
      return contact;
    });
  }

  /** `deleteOnServer` alone unfollows, `recordId` alone deletes the entry, and both delete the contact everywhere. */
  deleteContact(contact: ContactRecord, deleteOnServer: boolean, recordId?: string) {
    return this.write('deleteContact', contactKey(contact), async () => {
      if (deleteOnServer && contact.Id > 0) {
        await this.unfollow(contact.Id);
        this.config.onContactDeleted(contact.Id);
      }
      const entry = await this.entryOf(contact, recordId);
      if (entry) {
        await addressBook.remove(entry.recordID);
        this.config.onEntryChanged(entry.recordID, undefined);
      }
      return contact;
    });
  }

  followPhoneContact(contact: ContactRecord) {
    return this.write('followPhoneContact', 'new', () => this.follow(contact));
  }

  syncContactRecordId(contact: ContactRecord, RecordId: string) {
    return this.write('syncContactRecordId', contactKey(contact), () => this.put({ ...contact, RecordId }));
  }

  /** Reports no change: the caller reads the list again. */
  async performChunkedSync(changes: FollowChanges, onProgress: SyncProgress): Promise<ChunkedSyncResult> {
    const { userId, signal } = this.config;
    const result = await this.alone('performChunkedSync', () => sendInChunks(changes, userId, onProgress, signal));
    if (result?.success === false) this.config.onUnconfirmedFollow();
    return result ?? { success: false, errors: ['Chunked sync operation already in progress'] };
  }

  findDuplicateContacts = findContactMatches;
  contactsMatch = doContactsMatchByPhone;
  chunkArray = chunkArray;

  /** Saving the same form again after a failure must not leave one more copy in the address book each time. */
  private async addEntry(form: ContactRecord): Promise<string> {
    const entry = newEntryOf(form);
    const fields = JSON.stringify(entry);
    const earlier = this.unaccepted?.fields === fields ? await this.entryOf(form, this.unaccepted.recordId) : null;
    const recordId = earlier?.recordID ?? (await addressBook.add(entry));
    this.unaccepted = { fields, recordId };
    return recordId;
  }

  private async follow(contact: ContactRecord): Promise<ContactRecord> {
    const record = newContactRecord(contact, this.config.userId);
    const Id = await addContacts([record]).catch((error) => {
      this.config.onUnconfirmedFollow();
      throw error;
    });
    const followed = { ...record, Id, Following: true };
    this.config.onContactCreated(followed);
    return followed;
  }

  /** A contact that the service no longer holds is unfollowed, whatever it answers: a lost answer, or another phone. */
  private async unfollow(id: number): Promise<void> {
    try {
      await deleteContacts(this.config.userId, [id]);
    } catch (error) {
      const followed = await this.fetchServerContacts();
      if (!followed || followed.some(({ Id }) => Id === id)) throw error;
    }
  }

  private async put(contact: ContactRecord): Promise<ContactRecord> {
    await putContact(contact);
    this.config.onContactUpdated(contact);
    return contact;
  }

  private async entryOf(contact: ContactRecord, recordId: string | undefined) {
    if (!recordId) return null;
    const entry = await addressBook.getById(recordId);
    if (!entry) this.config.onEntryMissing(recordId);
    return entry && isEntryOf(entry, contact) ? entry : null;
  }

  /** The write has happened whether or not the entry can be read back. */
  private async reportEntry(recordId: string) {
    const entry = await addressBook.getById(recordId).catch(() => null);
    if (!entry) return;
    this.config.onEntryChanged(recordId, contactOfEntry(entry, this.config.userId, new Date().toISOString()));
  }

  /** Answers nothing, at once, while an operation with the same key is still running. */
  private async alone<Result>(key: string, operation: () => Promise<Result>): Promise<Result | undefined> {
    if (this.inFlight.has(key)) return undefined;
    this.inFlight.add(key);
    return operation().finally(() => this.inFlight.delete(key));
  }

  private async write(
    name: keyof typeof writes,
    subject: string,
    operation: () => Promise<ContactRecord>,
  ): Promise<ContactOperationResult> {
    try {
      const contact = await this.alone(`${name}_${subject}`, operation);
      if (contact) return { success: true, contact };
      return { success: false, error: `${writes[name]} operation already in progress` };
    } catch (error) {
      this.handleError(error, name);
      return { success: false, error: errorText(error) };
    }
  }

  private handleError(error: unknown, operation: string): null {
    console.error(`❌ ContactService: ${operation} failed:`, error);
    return null;
  }
}

export const createContactService = (config: ContactServiceConfig) => new ContactService(config);
