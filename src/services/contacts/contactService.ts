import { withDeadline } from '@/core/http';
import type { ContactRecord } from '@/core/records/contact';
import { addressBook } from '@/platform/addressBook';
import type { DeviceContact } from '@/platform/addressBook/interface';
import { createTaskQueue } from '@/platform/taskQueue';
import { announceValuationsChanged } from '../valuationList';
import { addContacts, deleteContacts, fetchFollowedContacts, getContactDetail, putContact } from './api';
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
import { createNoteMerge, mergeTypes } from './merging';
import { completeContact, contactKey, newContactRecord } from './records';

export type ContactOperationResult = { success: true; contact: ContactRecord } | { success: false; error: string };

/** What the user can change of a contact. */
export type ContactChanges = Partial<
  Pick<ContactRecord, 'Name' | 'Surname' | 'Phone1' | 'Phone2' | 'Email' | 'Note' | 'Types'>
>;

export interface ContactServiceConfig {
  userId: string;
  /** Aborted when the user or the permission has gone. */
  signal: AbortSignal;
  /** Whether the address-book entry belongs to another followed contact than this one. */
  isEntryOfAnother(recordId: string, contact: ContactRecord): boolean;
  /** The service has a new contact, a changed one, or one less. */
  onContactCreated(contact: ContactRecord): void;
  onContactUpdated(contact: ContactRecord): void;
  onContactDeleted(contactId: number): void;
  /** A followed contact as the service has it now. */
  onContactRead(contact: ContactRecord): void;
  /** An entry of the address book was written. `contact` is missing if the entry is gone or has no number. */
  onEntryChanged(recordId: string, contact: ContactRecord | undefined): void;
  /** The contact's entry was deleted outside the app or merged into another, if this phone ever had it. */
  onEntryMissing(recordId: string): void;
}

/** The write operations, each with its name in the error messages. */
const writes = {
  createContact: 'Create',
  updateContact: 'Update',
  deleteContact: 'Delete',
  followPhoneContact: 'Follow',
  syncContactRecordId: 'Sync',
};

/** Longer than a slow network needs, but short enough for the next change of the contact, which waits for it. */
const LONGEST_MS = 30_000;

const keyOf = (Id: number) => contactKey(completeContact({ Id }));

/** Runs an operation with a signal that is aborted with any of these, and once the operation has ended. */
async function endedBy<Result>(
  signals: readonly AbortSignal[],
  operation: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> {
  const call = new AbortController();
  const end = () => call.abort();
  if (signals.some(({ aborted }) => aborted)) end();
  for (const signal of signals) signal.addEventListener('abort', end);
  try {
    return await operation(call.signal);
  } finally {
    end();
    for (const signal of signals) signal.removeEventListener('abort', end);
  }
}

/** Reads and writes one user's contacts, on the service and in the address book. No operation throws or shows anything. */
export class ContactService {
  private readonly inFlight = new Set<string>();
  private readonly queues = new Map<string, ReturnType<typeof createTaskQueue>>();
  /** The entry of the last creation, until the service has accepted it. */
  private unaccepted?: { fields: string; recordId: string };
  private readonly mergeNote = createNoteMerge();

  constructor(private readonly config: ContactServiceConfig) {}

  /** Null when the read failed. */
  fetchServerContacts(signal = this.config.signal): Promise<ContactRecord[] | null> {
    return fetchFollowedContacts(this.config.userId, signal).catch((error) =>
      this.handleError(error, 'fetchServerContacts'),
    );
  }

  /** Null when the read failed. */
  fetchPhoneContacts(): Promise<ContactRecord[] | null> {
    return withDeadline(addressBook.getAll(), LONGEST_MS)
      .then((entries) => entries.flatMap((entry) => this.asContact(entry) ?? []))
      .catch((error) => this.handleError(error, 'fetchPhoneContacts'));
  }

  /** Reads a followed contact from the service, after the changes that are under way. Null when the read failed. */
  readContact(contactId: number): Promise<ContactRecord | null> {
    return this.inTurn(keyOf(contactId), (signal) => this.latest(contactId, signal)).catch((error) =>
      this.handleError(error, 'readContact'),
    );
  }

  /** The address-book entry comes first, and stays if the service refuses. If it fails, the contact has no entry. */
  createContact(form: ContactRecord) {
    return this.write('createContact', () =>
      this.alone('create', async (signal) => {
        const RecordId = await this.addEntry(form, signal).catch((error) => {
          console.error('❌ ContactService: Phone save failed:', error);
          return undefined;
        });
        if (RecordId) await this.reportEntry(RecordId);
        const created = await this.follow({ ...form, RecordId, PropertyCount: 0, AlertCount: 0 }, signal);
        this.unaccepted = undefined;
        return created;
      }),
    );
  }

  /**
   * Applies the changes to the contact as it is now: another device, or a change just made here, may have given the
   * other fields new values, or have added to the types or the note. `opened` is the contact that the user saw. If it
   * is not followed, only the entry is written. `silent` requests show no message when the network fails.
   */
  updateContact(opened: ContactRecord, changes: ContactChanges, { silent = false } = {}) {
    return this.write('updateContact', () =>
      this.inTurn(contactKey(opened), async (signal) => {
        const latest = opened.Id > 0 ? await this.latest(opened.Id, signal, silent) : opened;
        const entry =
          (await this.entryOf(opened, latest.RecordId, signal)) ??
          (await this.entryOf(opened, opened.RecordId, signal));
        const edit = entry && entryEditFor(entry, opened, { ...opened, ...changes });
        if (entry && edit) {
          await addressBook.update(entry.recordID, edit);
          await this.reportEntry(entry.recordID);
        }
        const edited = { ...latest, ...changes };
        if (changes.Types) edited.Types = mergeTypes(latest.Types, opened.Types, changes.Types);
        if (changes.Note !== undefined) edited.Note = this.mergeNote(opened.Id, latest.Note, opened.Note, changes.Note);
        if (opened.Id > 0) {
          const updated = await this.put(edited, signal, silent);
          // The cards of valuations show the names and types of their contacts.
          if ('Name' in changes || 'Surname' in changes || 'Types' in changes) announceValuationsChanged();
          return updated;
        }
        if (!entry) throw new Error('The address book no longer has this contact.');
        return edited;
      }),
    );
  }

  /** `deleteOnServer` alone unfollows, `recordId` alone deletes the entry, and both delete the contact everywhere. */
  deleteContact(contact: ContactRecord, deleteOnServer: boolean, recordId?: string) {
    return this.write('deleteContact', () =>
      this.inTurn(contactKey(contact), async (signal) => {
        const entry = await this.entryOf(contact, recordId, signal);
        // A duplicate shares its entry with the contact that stays.
        const isShared = entry !== null && this.config.isEntryOfAnother(entry.recordID, contact);
        if (deleteOnServer && contact.Id > 0) {
          await this.unfollow(contact.Id, signal);
          this.config.onContactDeleted(contact.Id);
        } else if (isShared) {
          throw new Error('A followed contact stands for this entry.');
        }
        if (entry && !isShared) {
          await addressBook.remove(entry.recordID);
          this.config.onEntryChanged(entry.recordID, undefined);
        }
        return contact;
      }),
    );
  }

  followPhoneContact(contact: ContactRecord) {
    return this.write('followPhoneContact', () =>
      this.alone(`follow_${contactKey(contact)}`, (signal) => this.follow(contact, signal)),
    );
  }

  /** Tells the service which address-book entry here is a followed contact's. Fails if it is somebody else's. */
  syncContactRecordId(contactId: number, RecordId: string) {
    return this.write('syncContactRecordId', () =>
      this.inTurn(keyOf(contactId), async (signal) => {
        const contact = await this.latest(contactId, signal);
        if (!(await this.entryOf(contact, RecordId, signal))) throw new Error('This is no entry of the contact.');
        return this.put({ ...contact, RecordId }, signal);
      }),
    );
  }

  /** Calls none of the `onContact…` functions: the caller reads the list again. */
  async performChunkedSync(
    changes: FollowChanges,
    onProgress: SyncProgress,
    cancelled = this.config.signal,
  ): Promise<ChunkedSyncResult> {
    const key = 'performChunkedSync';
    if (this.inFlight.has(key)) return { success: false, errors: ['Chunked sync operation already in progress'] };
    this.inFlight.add(key);
    const { userId, signal } = this.config;
    const send = (either: AbortSignal) => sendInChunks(changes, userId, onProgress, either);
    return endedBy([signal, cancelled], send).finally(() => this.inFlight.delete(key));
  }

  findDuplicateContacts = findContactMatches;
  contactsMatch = doContactsMatchByPhone;
  chunkArray = chunkArray;

  /** Saving the same form again after a failure must not leave one more copy in the address book each time. */
  private async addEntry(form: ContactRecord, signal: AbortSignal): Promise<string> {
    const entry = newEntryOf(form);
    const fields = JSON.stringify(entry);
    const earlier =
      this.unaccepted?.fields === fields ? await this.entryOf(form, this.unaccepted.recordId, signal) : null;
    const recordId = earlier?.recordID ?? (await addressBook.add(entry));
    this.unaccepted = { fields, recordId };
    return recordId;
  }

  private async follow(contact: ContactRecord, signal: AbortSignal): Promise<ContactRecord> {
    const record = newContactRecord(contact, this.config.userId);
    const followed = { ...record, Id: await addContacts([record], signal), Following: true };
    this.config.onContactCreated(followed);
    return followed;
  }

  /** An error is ignored if the service no longer has the contact: an answer was lost, or another phone was first. */
  private async unfollow(id: number, signal: AbortSignal): Promise<void> {
    try {
      await deleteContacts(this.config.userId, [id], signal);
    } catch (error) {
      const followed = await this.fetchServerContacts(signal);
      if (!followed || followed.some(({ Id }) => Id === id)) throw error;
    }
  }

  private async latest(contactId: number, signal: AbortSignal, silent?: boolean): Promise<ContactRecord> {
    const contact = await getContactDetail(contactId, signal, silent);
    if (!contact) throw new Error('The contact could not be read.');
    this.config.onContactRead(contact);
    return contact;
  }

  private async put(contact: ContactRecord, signal: AbortSignal, silent?: boolean): Promise<ContactRecord> {
    const sent = { ...contact, UserId: this.config.userId };
    await putContact(sent, signal, silent);
    this.config.onContactUpdated(sent);
    return sent;
  }

  private async entryOf(contact: ContactRecord, recordId: string | undefined, signal: AbortSignal) {
    if (!recordId) return null;
    const entry = await addressBook.getById(recordId);
    if (signal.aborted) throw new Error('The address book has answered too late.');
    if (!entry) this.config.onEntryMissing(recordId);
    return entry && isEntryOf(entry, contact) ? entry : null;
  }

  private asContact(entry: DeviceContact) {
    return contactOfEntry(entry, this.config.userId, new Date().toISOString());
  }

  /** The write has happened whether or not the entry can be read back. */
  private async reportEntry(recordId: string) {
    const entry = await addressBook.getById(recordId).catch(() => null);
    if (entry) this.config.onEntryChanged(recordId, this.asContact(entry));
  }

  /** Whatever hangs is given up, and its late answer leads to nothing more. */
  private inTime<Result>(operation: (signal: AbortSignal) => Promise<Result>): Promise<Result> {
    return endedBy([this.config.signal], (signal) => withDeadline(operation(signal), LONGEST_MS));
  }

  /** Runs the operations on one contact one after another. */
  private inTurn<Result>(key: string, operation: (signal: AbortSignal) => Promise<Result>): Promise<Result> {
    const queue = this.queues.get(key) ?? createTaskQueue();
    this.queues.set(key, queue);
    return queue(() => this.inTime(operation));
  }

  /** Returns `undefined` at once while an operation with the same key is still running. */
  private async alone<Result>(
    key: string,
    operation: (signal: AbortSignal) => Promise<Result>,
  ): Promise<Result | undefined> {
    if (this.inFlight.has(key)) return undefined;
    this.inFlight.add(key);
    return this.inTime(operation).finally(() => this.inFlight.delete(key));
  }

  private async write(
    name: keyof typeof writes,
    operation: () => Promise<ContactRecord | undefined>,
  ): Promise<ContactOperationResult> {
    try {
      const contact = await operation();
      if (contact) return { success: true, contact };
      return { success: false, error: `${writes[name]} operation already in progress` };
    } catch (error) {
      this.handleError(error, name);
      return { success: false, error: errorText(error) };
    }
  }

  private handleError(error: unknown, operation: string): null {
    // What a sign-out has stopped is no failure.
    if (!this.config.signal.aborted) console.error(`❌ ContactService: ${operation} failed:`, error);
    return null;
  }
}

export const createContactService = (config: ContactServiceConfig) => new ContactService(config);
